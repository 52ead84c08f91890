using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// An earned bonus. It shines while an edit has just brought it.
public sealed class TeamSkillIcon : Component
{
    const int RankPink = 6;

    [Layout] readonly TeamSkillThumbnail thumbnail = null!;
    [Layout] readonly SceneObject effectBlue = null!, effectPink = null!;

    public void Set(TeamSkillBonusRow bonus, bool shines)
    {
        thumbnail.Set(bonus);
        effectBlue.Active = shines && bonus.rank < RankPink;
        effectPink.Active = shines && bonus.rank >= RankPink;
    }
}
