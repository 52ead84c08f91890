using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// A bonus. It is highlighted when the current edit has added it, and crossed by an arrow when the edit lowers or removes it.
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
