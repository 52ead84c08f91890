/*
 * Writes the match counts of a tournament into its texts, with home and visitor matches going
 * through the same Show. Draws are worked out from the other numbers, and the percentage leaves
 * them out.
 */
using System.Globalization;

namespace Quorvin.Scene.Competition;

/// The numbers of home and visitor matches, with the percentages won.
public sealed class CompetitionMatchCountDisplay : Component
{
    [Layout] readonly Text totalMatchCount = null!, point = null!;
    [Layout] readonly Text homeMatchWin = null!, homeMatchDraw = null!, homeMatchLose = null!, homeMatchWinRate = null!;
    [Layout] readonly Text visitorMatchWin = null!, visitorMatchDraw = null!, visitorMatchLose = null!, visitorMatchWinRate = null!;

    public void ShowMatchCount(Model.Competition competition)
    {
        var (home, visitors) = (competition.HomeMatchCount, competition.VisitorMatchCount);
        (totalMatchCount.Value, point.Value) = (FormatMatchCount(home + visitors), competition.PointString);
        Show(home, competition.HomeMatchWinCount, competition.HomeMatchLoseCount, homeMatchWin, homeMatchDraw, homeMatchLose, homeMatchWinRate);
        Show(visitors, competition.VisitorMatchWinCount, competition.VisitorMatchLoseCount, visitorMatchWin, visitorMatchDraw, visitorMatchLose,
            visitorMatchWinRate);
    }

    /// <summary>
    /// With 10 matches, 6 won and 3 lost, 10 - 6 - 3 leaves one draw, and the rate is 6 / 9, shown
    /// as .667. Four wins without a loss give 1.000, and draws alone give "-". The count must
    /// include the draws, or they would come out too low.
    /// </summary>
    static void Show(int count, int won, int lost, Text wins, Text draws, Text losses, Text rate) => (wins.Value, draws.Value, losses.Value, rate.Value) =
        ($"{won}", $"{count - won - lost}", $"{lost}", RateOf(won, lost));

    /// Formats one half as .500, and no matches as "-".
    static string RateOf(int won, int lost) => won + lost == 0 ? "-" : ((double)won / (won + lost)).ToString("#.000", CultureInfo.InvariantCulture);

    public static string FormatMatchCount(int matchCount) => Localize.I.Format("CompetitionMatchCountFormat", matchCount);
}
