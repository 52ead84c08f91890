/*
 * Fills one line of the score list, showing either points or a mark for a score still to come;
 * Written also formats the total on the board.
 */
namespace Quorvin.Scene;

/// One of the scores that count.
public sealed class RankingTopScoreListElement : Component
{
    [Layout] readonly Text headText = null!, textScorePt = null!;
    [Layout] readonly SceneObject first = null!, points = null!, toCome = null!;

    /// <param name="score">0 while there is none.</param>
    public void SetParams(int headNum, int score)
    {
        headText.Value = $"{headNum}";
        first.Active = headNum == 1 && score > 0;
        textScorePt.Value = Written(score);
        (points.Active, toCome.Active) = (score > 0, score < 1);
    }

    /// <summary>
    /// Groups the digits by the current culture, such as 12,345. Anything below 1 gives the text
    /// for an empty score.
    /// </summary>
    public static string Written(int score) => score < 1 ? Localize.I.Get("RankingScoreEmpty") : $"{score:N0}";
}
