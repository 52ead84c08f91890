using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.GUI;

/// An earned bonus. It shines while an edit has just brought it.
public sealed class TeamSkillIcon : Component
{
    const int RankPink = 6;

    [Layout] readonly TeamSkillThumbnail thumbnail = null!;
    [Layout] readonly SceneObject effectBlue = null!, effectPink = null!;

    public TeamSkillOracle.TeamSkillType SkillTypeOnDisplay { get; private set; }

    public void Set(TeamSkillBonusRow bonus, TeamSkillOracle.TeamSkillType type, bool shines)
    {
        SkillTypeOnDisplay = type;
        thumbnail.Set(bonus);
        effectBlue.Active = shines && bonus.rank < RankPink;
        effectPink.Active = shines && bonus.rank >= RankPink;
    }
}
