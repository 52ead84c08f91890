using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// An earned bonus. It shines while an edit has just brought it, and is crossed by an arrow where one would lower or cost it.
public sealed class TeamSkillIcon : Component
{
    const int RankPink = 6;

    [Layout] readonly TeamSkillThumbnail thumbnail = null!;
    [Layout] readonly SceneObject effectBlue = null!, effectPink = null!, effectWorse = null!;

    public void Set(TeamSkillBonusRow bonus, bool shines, bool isWorse = false)
    {
        effectWorse.Active = isWorse;
        thumbnail.Set(bonus);
        Get<Hint>()?.Words = Localize.I.Format("RewardUse", bonus.Title, bonus.EffectDescription);
        effectBlue.Active = shines && bonus.rank < RankPink;
        effectPink.Active = shines && bonus.rank >= RankPink;
    }
}
