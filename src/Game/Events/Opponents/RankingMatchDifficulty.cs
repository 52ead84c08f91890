/*
 * Shows one difficulty as a button, with its limits, its bonus and the condition that keeps it
 * locked. Set can be called again whenever the opponent changes: it overwrites the texts and the
 * click action, while the button's handler is registered only once. A difficulty opens when the
 * player's scores have reached it and the chosen opponent allows it.
 */
using Quorvin.Match;
using Quorvin.Model.Constants;

namespace Quorvin.Scene;

/// A difficulty: its limits and score bonus, or how to unlock it.
public sealed class RankingMatchDifficulty : Component
{
    [Layout] readonly Text title = null!, closedTitle = null!, unlockConditionText = null!, scoreBonusText = null!;
    [Layout] readonly Text[] conditions = null!;

    Action? onClicked;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => onClicked?.Invoke());

    /// <param name="isForOpponent">Whether the chosen opponent can be played at this difficulty.</param>
    public void Set(RankingDifficulty level, int pointScoreBonus, bool isReached, bool isForOpponent, Action<int> onSelected)
    {
        bool unlocked = isReached && isForOpponent;
        onClicked = () => onSelected(level.id);
        // Both titles get the name, so it is right whether the open or the closed look is shown.
        title.Value = closedTitle.Value = Localize.I.Get($"RankingDifficulty{level.id}");
        Get<Button>()!.Interactable = unlocked;
        int bonus = RankingLevels.BonusOf(level, pointScoreBonus);
        scoreBonusText.Value = unlocked && bonus != 0 ? Localize.I.Format("RankingOpponentBonus", MatchCommon.GetPercentString(bonus)) : "";
        // The score to reach belongs to the difficulty one id lower: level 3 names the limit of
        // level 2. If there is no lower one, this is 0.
        int before = RankingLevels.Find(level.id - 1)?.scoreLimit ?? 0;
        // Two reasons can lock a difficulty. A missing score is named first; only when the scores
        // suffice does the text point to another opponent.
        unlockConditionText.Value = isReached ? Localize.I.Get("RankingDifficultyOtherOpponent")
            : Localize.I.Format($"RankingDifficultyUnlockCondition{level.id}", before);
        List<string> lines = [.. LimitsOf(level)];
        // Places without a line are blanked, so nothing remains from an earlier call. Lines beyond
        // the number of places aren't shown.
        for (int i = 0; i < conditions.Length; i++) conditions[i].Value = lines.ElementAtOrDefault(i) ?? "";
    }

    /// <summary>
    /// Yields only what differs from the usual rules, in the order of display: a level with the
    /// usual costs and a score limit of 0 gives no line at all.
    /// </summary>
    static IEnumerable<string> LimitsOf(RankingDifficulty level)
    {
        var usual = LuaHelper.Constant.Strategy.cost;
        if (level.operationCostMax != usual.max) yield return Localize.I.Format("RankingMatchOperationCostLimit", level.operationCostMax);
        if (level.scoreLimit >= 1) yield return Localize.I.Format("RankingMatchScoreLimit", level.scoreLimit);
        if (level.operationCostRecoveryPreInning != usual.recoveryPreInning)
            yield return Localize.I.Format("RankingMatchOperationCostRecoveryPreInning", level.operationCostRecoveryPreInning);
    }
}
