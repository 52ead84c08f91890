/*
 * Fills the panel from one TeamSkillRank: rank and effect first, then the condition of the next
 * rank with the progress of the draft's members.
 */
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.UI;

/// The team's base rank, and the progress to the next one.
public sealed class BaseRankView : Component
{
    [Layout] readonly BaseRankIcon baseRank = null!;
    [Layout] readonly Text effectDescription = null!, nextConditionTitle = null!;
    [Layout] readonly ProgressView next = null!;

    public void Show(TeamSkillRank rankInfo)
    {
        baseRank.Show(rankInfo.rank);
        effectDescription.Value = rankInfo.EffectDescription is { Length: > 0 } effect ? effect : "-";
        // At the top rank the empty text and null progress replace whatever an earlier call left
        // there.
        if (rankInfo.NextRank is not { } following)
        {
            nextConditionTitle.Value = Localize.I.Get("LineUpHighestRank");
            next.Show("", null);
            return;
        }
        nextConditionTitle.Value = Localize.I.Format("OrderFormationTeamSkillDetailBaseRankConditionTitle", following.rank);
        // Cells without a character are left out before progress is measured.
        next.Show(following.ConditionDescription, BonusProgress.Of(following, this.Draft.EditingOrder.FindAll(cell => cell.Character != null)));
    }
}
