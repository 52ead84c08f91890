using Quorvin.Model.Constants;

namespace Quorvin.Scene.Ranking;

/// A good score at one level opens the next.
public static class RankingDifficultyHelper
{
    static RankingDifficulty[] Levels => SharedConstants.I.ranking.difficulties;

    /// What a score has just opened; null for nothing.
    public static int? GetUnlockDifficultyId(List<int>? rankingPreBestScores, int currentScore)
    {
        int last = LastOpen(rankingPreBestScores?.DefaultIfEmpty().Max() ?? 0);
        return last + 1 < Levels.Length && currentScore >= Levels[last].scoreLimit ? Levels[last + 1].id : null;
    }

    static int LastOpen(int bestScore)
    {
        int last = 0;
        while (last + 1 < Levels.Length && bestScore >= Levels[last].scoreLimit) last++;
        return last;
    }

    public static void ShowUnlockDifficultyDialog(int id, Action onClose)
    {
        string name = Localize.I.Get($"RankingDifficulty{id}"), text = Localize.I.Format("RankingUnlockDifficultyDialogDescription", name);
        if (id == Levels[^1].id) text += Localize.I.Format("RankingUnlockDifficultyDialogHighestDifficultyNote", name);
        OkCancelDialog.Ask(new() { title = Localize.I.Get("RankingUnlockDifficultyDialogTitle"), description = text, okButton = OkCancelDialog.ButtonParameter.Ok(), cancelButton = null }, _ => onClose());
    }
}
