/*
 * Fills a scrolling list with the rows that add up to a total, under a title that depends on
 * whether cheers are counted. Show clears the old rows, then chains up to four sources in a fixed
 * order: the heading for cheers, the caller's items, the bonuses and the limit. Bonuses and Limit
 * are iterators that yield nothing when they don't apply, so Show needs no cases for them.
 * Headings and rows are copies of two laid-out templates.
 */
using Quorvin.Match;

namespace Quorvin.Dialog;

/// Shows how the cheers of a match, or the points of an event, are made up.
public sealed class MatchGetPtBreakdownListDialog : DialogBase<MatchGetPtBreakdownListDialog, MatchGetPtBreakdownListDialog.Argument>
{
    /// <param name="BonusOpponent">In thousandths, like the other bonus.</param>
    /// <param name="Limit">The highest number that counts; 0 for no limit.</param>
    public sealed record Argument(MatchMode.Currency Counted, int TotalPoint, List<Line> ItemList, int BonusOpponent = 0, int BonusScore = 0, int Limit = 0);

    /// A line without points is a heading.
    public sealed record Line(string Title, string? Points);

    [Layout] readonly Text titleText = null!, totalPointTitle = null!, totalPointText = null!;
    [Layout] readonly MatchListDialogLine line = null!;
    [Layout] readonly Text heading = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        bool main = argument.Counted == MatchMode.Currency.Cheers;
        titleText.Value = Localize.I.Get(main ? "PointDetailGainPointBreakdownListMain" : "PointDetailGainPointBreakdownListRanking");
        totalPointTitle.Value = Localize.I.Get(main ? "PointDetailGainPointMain" : "PointDetailGainPointRanking");
        totalPointText.Value = $"{argument.TotalPoint:N0}";
        var rows = list.Content!.Object;
        rows.DestroyChildren();
        // Counts rows with points only, so headings don't disturb the shading. For heading, A, B,
        // heading, C, the rows get 0, 1 and 2, and C has the colour of A.
        int index = 0;
        IEnumerable<Line> meaning = main ? [new(Localize.I.Get("PointDetailGainPointUse"), null)] : [];
        foreach (var (title, points) in meaning.Concat(argument.ItemList).Concat(Bonuses(argument)).Concat(Limit(argument)))
        {
            if (points == null)
            {
                heading.Object.Copy<Text>(rows).Value = title;
                continue;
            }
            var row = line.Object.Copy<MatchListDialogLine>(rows);
            row.SetText(title, points);
            row.SetColor(index++);
        }
    }

    static IEnumerable<Line> Bonuses(Argument argument)
    {
        // Leaves before the heading, so that it never stands without a bonus below it. If just one
        // bonus is zero, its row alone is missing.
        if (argument.BonusOpponent == 0 && argument.BonusScore == 0) yield break;
        yield return new(Localize.I.Get("MatchResultBonuses"), null);
        if (argument.BonusOpponent != 0) yield return new(Localize.I.Get("opponentBonus"), MatchCommon.GetPercentString(argument.BonusOpponent));
        if (argument.BonusScore != 0) yield return new(Localize.I.Get("scoreBonus"), MatchCommon.GetPercentString(argument.BonusScore));
    }

    // Without this line, the sum would seem wrong.
    static IEnumerable<Line> Limit(Argument argument)
    {
        // Equality is the sign that the limit was reached: with a Limit of 5000, a total of 5000
        // adds the row and 4999 doesn't.
        if (argument.Limit > 0 && argument.TotalPoint == argument.Limit) yield return new(Localize.I.Get("scoreLimit"), $"{argument.Limit:N0}");
    }
}
