namespace Quorvin.Scene.Ranking;

/// A good score at one difficulty opens the next.
public static class RankingDifficultyHelper
{
    /// What a score has just opened; null for nothing.
    public static int? GetUnlockDifficultyId(List<int>? rankingPreBestScores, int currentScore)
    {
        var levels = RankingLevels.After(rankingPreBestScores);
        return levels.Any(level => !level.Open) && currentScore >= levels.Last(level => level.Open).Level.scoreLimit
            ? levels.First(level => !level.Open).Level.id : null;
    }

    public static void ShowUnlockDifficultyDialog(int id, Action onClose)
    {
        string name = Localize.I.Get($"RankingDifficulty{id}"), text = Localize.I.Format("RankingUnlockDifficultyDialogDescription", name);
        if (id == SharedConstants.I.ranking.difficulties.Max(level => level.id)) text += Localize.I.Get("RankingUnlockDifficultyDialogHighestDifficultyNote");
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("RankingUnlockDifficultyDialogTitle"),
            description = text,
            okButton = OkCancelDialog.ButtonParameter.Ok(),
            cancelButton = null,
        }, _ => onClose());
    }
}
