/*
 * Shows how a match at the chosen difficulty departs from the usual rules, and what score bonus it
 * earns. Set fills the name and the bonus, and SetLimit passes each limit with its usual value to
 * Show, which hides the ones that don't differ.
 */
using Quorvin.Match;

namespace Quorvin.Scene.Ranking;

/// The limits of a difficulty, and the score bonus for it.
public sealed class MatchConfirmationRankingPart : Component
{
    [Layout] readonly Text difficultyText = null!, bonusText = null!;
    [Layout] readonly Text operationCostMaxText = null!, operationCostRecoveryPreInningText = null!, scoreLimitText = null!;

    public void Set(int difficultyId, int totalScoreBonus, MatchSlot slot)
    {
        Object.Active = true;
        difficultyText.Value = Localize.I.Get($"RankingDifficulty{difficultyId}");
        SetLimit(difficultyId);
        // The opponent's bonus is found by the slot's number; a slot beyond the list adds 0. With
        // 50 from the caller and 30 for the slot, the text is made from 80.
        int bonus = totalScoreBonus + SharedConstants.I.ranking.opponentScoreBonuses.ElementAtOrDefault((int)slot);
        bonusText.Object.Active = bonus != 0;
        bonusText.Value = Localize.I.Format("RankingTotalBonus", MatchCommon.GetPercentString(bonus));
    }

    void SetLimit(int difficultyId)
    {
        // An unknown difficulty is logged and then treated as the usual rules, so all three limits
        // are hidden.
        var difficulty = RankingLevels.Find(difficultyId);
        if (difficulty == null) Log.Error($"There is no difficulty {difficultyId}");
        var usual = LuaHelper.Constant.Strategy.cost;
        Show(operationCostMaxText, difficulty?.operationCostMax ?? usual.max, usual.max, "RankingMatchOperationCostLimit");
        Show(operationCostRecoveryPreInningText,
            difficulty?.operationCostRecoveryPreInning ?? usual.recoveryPreInning, usual.recoveryPreInning, "RankingMatchOperationCostRecoveryPreInning");
        // Zero stands for no limit. A negative limit such as -1 is raised to 0, equals the usual
        // value and is hidden.
        Show(scoreLimitText, Math.Max(0, difficulty?.scoreLimit ?? 0), 0, "RankingMatchScoreLimit");
    }

    static void Show(Text text, int value, int usual, string key)
    {
        text.Object.Active = value != usual;
        text.Value = Localize.I.Format(key, value);
    }
}
