/*
 * Shows the place, the total and one line for each score that can count. SetBoardData rebuilds the
 * list on each call by copying scoreListElement.
 */
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// The school's place, and the scores that count for it.
public sealed class RankingTopScoreBoard : Component
{
    [Layout] readonly Text currentRank = null!, textScore = null!, totalRankingScore = null!;
    [Layout] readonly SceneObject scrollContent = null!, scoreListElement = null!;

    /// <param name="kept">The number of scores that count.</param>
    public void SetBoardData(int rank, IReadOnlyList<int> best, int kept)
    {
        currentRank.Value = RankingCommon.GetStringOfValueOrConvertHyphen(rank, rank);
        textScore.Value = Localize.I.Format("RankingTotalTopNScores", kept);
        // Adds up the whole of best, so the total agrees with the lines as long as best holds no
        // more than kept scores.
        totalRankingScore.Value = RankingTopScoreListElement.Written(best.Sum());
        // Walks over a copy, since destroying lines may change Children.
        foreach (var line in scrollContent.Children.ToArray()) line.Destroy();
        for (int i = 0; i < kept; i++)
        {
            var line = scoreListElement.Copy<RankingTopScoreListElement>(scrollContent);
            line.Object.Active = true;
            line.SetParams(i + 1, best.ElementAtOrDefault(i));
        }
    }
}
