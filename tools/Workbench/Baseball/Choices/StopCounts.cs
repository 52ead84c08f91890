/*
 * Weigh turns the payable options of a question into a SkippersStop, and the reports count and
 * average what these stops say about themselves. Report prints shares by stage, side and time,
 * then for all stops together, and last a table of the single orders; Tell prints the stops one by
 * one. Nothing is reset between matches, so the figures cover the whole run.
 */
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// The kinds of cards that the player can choose from, and whether the choice matters.
sealed class StopCounts : Measure
{
    readonly List<SkippersStop> stops = [];

    public override void Weigh(AtBatNow atBat, string school, OrderMenu menu)
    {
        OfferedCard[] cards = [.. menu.Payable.Where(offer => offer.Brings != null).Select(offer => new OfferedCard(offer.Order.MasterTactic!.groupId,
            offer.Order.Cost, offer.Order.Substitution, offer.Brings!.Main.Gain, [.. offer.Brings!.Aims.Select(aim => aim.Gain)]))];
        // Stops without cards are left out, because SkippersStop and ReportOrders read Cards[0].
        if (cards.Length > 0) stops.Add(new(school, atBat.Bats, atBat.Inning, atBat.Words, cards));
    }

    public override void Report()
    {
        // The stage is sorted as text, so "day 25" comes before "day 8". Early comes before late,
        // as false sorts before true.
        foreach (var group in stops.GroupBy(stop => (stop.Playbook, stop.Side, stop.IsLate)).OrderBy(group => group.Key))
            Report($"{group.Key.Playbook} {group.Key.Side,-5} {(group.Key.IsLate ? "late" : "early")}", [.. group]);
        Report("all", stops);
        Console.WriteLine($"only one card at {stops.Percent(stop => stop.Cards.Length == 1)} of the questions, from the seventh inning on at "
            + stops.Where(stop => stop.IsLate).Percent(stop => stop.Cards.Length == 1));
        ReportOrders();
    }

    /// <summary>
    /// The list must not be empty, or Average throws.
    /// </summary>
    static void Report(string name, List<SkippersStop> stops)
    {
        string Share(Func<SkippersStop, bool> counts) => stops.Percent(counts);
        Console.WriteLine($"{name,-18} {stops.Count,4} stops, a choice {Share(stop => !stop.IsSolved)}, "
            + $"one card best for both {Share(stop => stop.HasOneBest)}, and not the dearest {Share(stop => stop.IsOneBestCheap)}, "
            + $"clear {Share(stop => stop.IsClear)}, "
            + $"cards {stops.Average(stop => stop.Cards.Length):0.0}, only one {Share(stop => stop.Cards.Length < 2)} "
            + $"(besides changes {Share(stop => stop.HasOne)}), the dearest gains most {Share(stop => stop.IsDearestBest)}");
    }

    void ReportOrders()
    {
        Console.WriteLine("       order  offered  one run  big inning  worthiest, in percent  brings most where offered, and of all");
        // The table has a column for each of two goals, so stops whose cards know only one are
        // skipped.
        foreach (var side in stops.Where(stop => stop.Cards[0].Gains.Length > 1).GroupBy(stop => (stop.Playbook, stop.Bats)).OrderBy(side => side.Key))
            foreach (var order in side.SelectMany(stop => stop.Cards).GroupBy(card => card.Order).OrderBy(order => order.Key))
            {
                // Top and Worthiest pass over cards that replace a player, so these can't score in
                // the last three columns.
                int offered = order.Count(), best = side.Count(stop => stop.Top?.Order == order.Key),
                    worthiest = side.Count(stop => stop.Worthiest?.Order == order.Key);
                // A hundredth of the stops, so that dividing by it gives percent: 10 of 40 stops
                // are 10 / 0.4 = 25. If the order was offered 20 times, the column before shows
                // 50.
                double all = side.Count() / 100.0;
                Console.WriteLine($"{side.Key.Playbook,-6}  {order.Key}  {offered,7}  {order.Average(card => card.Gains[0]),7:+0.0;-0.0}  "
                    + $"{order.Average(card => card.Gains[1]),10:+0.0;-0.0}  {worthiest / all,9:0}  {best * 100.0 / offered,22:0}  {best / all,8:0}");
            }
    }

    public override void Tell()
    {
        foreach (var stop in stops)
        {
            // Order 7 with cost 3 and gains of 4 and -1 becomes "7(3) +4/-1".
            var cards = stop.Cards.Select(card => $"{card.Order}({card.Cost}) {string.Join("/", card.Gains.Select(gain => $"{gain:+0;-0;0}"))}");
            Console.WriteLine($"{stop.Playbook} {stop.Side} {stop.Moment} {(stop.IsSolved ? "solved" : "choice")}  {string.Join("  ", cards)}");
        }
    }
}
