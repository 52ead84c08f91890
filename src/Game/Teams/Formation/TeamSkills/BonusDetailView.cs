/*
 * Shows one bonus against the team's base rank, measuring progress on the draft's filled cells.
 * The text for the next step depends on whether the bonus is unranked, at its limit or still able
 * to rise.
 */
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.UI;

/// A bonus with its effect, and the progress to its next rank.
public sealed class BonusDetailView : Component
{
    [Layout] readonly TeamSkillThumbnail thumbnail = null!;
    [Layout] readonly Text title = null!, effectDescription = null!;
    [Layout] readonly Marks levelStars = null!;
    [Layout] readonly ProgressView next = null!;

    /// <param name="baseRank">The team's base rank, which limits all bonuses.</param>
    public void Show(TeamSkillBonusRow bonus, int baseRank)
    {
        thumbnail.Set(bonus);
        title.Value = bonus.rank > 0 ? bonus.Title : Localize.I.Get($"TeamSkillBonus{bonus.BonusType}");
        // The order matters: below the start rank the player reads when bonuses begin, whatever
        // the bonus is.
        effectDescription.Value = baseRank < TeamSkillOracle.BonusStartRank
            ? Localize.I.Format("LineUpBonusesAhead", TeamSkillOracle.BonusStartRank)
            : bonus is { rank: 0 } and (TeamSkillElementCount or TeamSkillElementBattingOrder) ? Localize.I.Get("TeamSkillEffectOfElement")
            : bonus.EffectDescription;
        // The bonus sets the value and the base rank sets the number of stars.
        levelStars.Value = TeamSkillOracle.LevelOf(bonus.rank);
        levelStars.Count = TeamSkillOracle.LevelOf(baseRank);
        var members = this.Draft.EditingOrder.FindAll(cell => cell.Character != null);
        // At rank 0 only the element count has progress to show. With base rank 5, a bonus at 5
        // counts as maximal, while one at 3 shows its next row's condition.
        if (bonus.rank == 0) next.Show(Localize.I.Get($"OrderFormationTeamSkillDetail{bonus.BonusType}ZeroRank"),
            bonus is TeamSkillElementCount ? BonusProgress.OfElement(members) : null);
        else if (bonus.rank == baseRank || bonus.NextRank is not { } following) next.Show(Localize.I.Get("OrderFormationTeamSkillDetailRankMax"), null);
        else next.Show(following.ConditionDescription, BonusProgress.Of(following, members, baseRank));
    }
}
