/*
 * Prints what the matches have collected, as lines of text. Report goes through stops, orders,
 * leads, questions, energy, advice and great chances in turn, while Tell lists the stops one by
 * one with their cards. The sections only read the collected data and share the small helpers at
 * the end: Percent takes a share of the elements it is given, and PerMatch divides by the entries
 * in asked, one for each match. The matches therefore have to be played before Report runs.
 */
using Quorvin.Match;

namespace Quorvin.Workbench.Baseball;

// What the matches have told.
sealed partial class Choices
{
    // Questions a match. With more it drags.
    const int Many = 24;

    void Report(int matches)
    {
        // The key sorts by playbook, then by side, then early before late, because false comes
        // before true.
        foreach (var group in stops.GroupBy(stop => (stop.Playbook, stop.Side, stop.IsLate)).OrderBy(group => group.Key))
            ReportStops($"{group.Key.Playbook} {group.Key.Side,-5} {EarlyOrLate(group.Key.IsLate)}", [.. group]);
        ReportStops("all", stops);
        ReportOrders();
        // A null gain is a stop at which momentum wasn't open. It still counts in the base of both
        // percentages, but null > 0 is false, so it is left out of the average.
        Write($"momentum open at {Percent(rides, gain => gain != null)} of the stops, worth it at {Percent(rides, gain => gain > 0)}, {PerMatch(rides.Count(gain => gain > 0))} times a match, for {rides.Where(gain => gain > 0).Average():0.0} percent");
        ReportLeads("with these orders", led);
        ReportLeads("only the result", alone);
        ReportLeads("the highest number", [.. greedy.Select(match => match.Lead)]);
        ReportLeads("the dearest", [.. dearest.Select(match => match.Lead)]);
        // A number beyond the last inning means that it didn't happen during the match.
        Write($"who takes the highest number has too little energy for it from inning: {Counted(greedy.Select(match => match.ShortFrom), inning => inning > MatchCommon.InningMax ? "never" : $"{inning}")}");
        ReportQuestions();
        ReportEnergy();
        if (scouted != 0) ReportAdvice();
        ReportGreatChances(matches);
    }

    static void ReportStops(string name, IReadOnlyCollection<SkippersStop> stops)
    {
        string Share(Func<SkippersStop, bool> counts) => Percent(stops, counts);
        Write($"{name,-17} {stops.Count,4} stops, a choice {Share(stop => !stop.IsSolved)}, one card best for both {Share(stop => stop.HasOneBest)}, and not the dearest {Share(stop => stop.IsOneBestCheap)}, clear {Share(stop => stop.IsClear)}, cards {stops.Average(stop => stop.Cards.Length):0.0}, only one {Share(stop => stop.Cards.Length < 2)} (besides changes {Share(stop => stop.HasOne)}), the dearest gains most {Share(stop => stop.IsDearestBest)}");
    }

    void ReportOrders()
    {
        Write($"       order  offered  one run  big inning  worthiest, in percent  brings most where offered, and of all");
        // Stops whose first card has a single gain are left out, because the table also reads
        // Gains[1].
        foreach (var side in stops.Where(stop => stop.Cards[0].Gains.Length > 1).GroupBy(stop => (stop.Playbook, stop.Bats)).OrderBy(side => side.Key))
            foreach (var order in side.SelectMany(stop => stop.Cards).GroupBy(card => card.Order).OrderBy(order => order.Key))
            {
                // A stop without a Top or Worthiest counts for no order but stays in the total, so
                // these columns may add up to less than 100.
                int offered = order.Count(), best = side.Count(stop => stop.Top?.Order == order.Key),
                    worthiest = side.Count(stop => stop.Worthiest?.Order == order.Key);
                // One percent of the side's stops, so that dividing by it gives a percentage. With
                // 200 stops, an order offered 50 times and best at 10 of them brings most in 20
                // percent of its offers and in 5 percent of all.
                double all = side.Count() / 100.0;
                Write($"{side.Key.Playbook,-6}  {order.Key}  {offered,7}  {order.Average(card => card.Gains[0]),7:+0.0;-0.0}  {order.Average(card => card.Gains[1]),10:+0.0;-0.0}  {worthiest / all,9:0}  {best * 100.0 / offered,22:0}  {best / all,8:0}");
            }
    }

    /// <summary>
    /// Draws are in neither count, yet they weigh on the average lead.
    /// </summary>
    static void ReportLeads(string name, List<int> leads) =>
        Write($"{name,-17} won {leads.Count(lead => lead > 0)}, lost {leads.Count(lead => lead < 0)}, lead {leads.Average():+0.00;-0.00}");

    void ReportQuestions()
    {
        // Sorted, so that the ends are the extremes and the element at nine tenths is the bound
        // for nine of ten matches: index 90 of 100, or index 9 of 10.
        int[] times = [.. asked.Order()];
        Write($"asked {times.Average():0.0} times a match, {times[0]} to {times[^1]}, nine of ten up to {times[times.Length * 9 / 10]}, more than {Many} times {Percent(times, many => many > Many)}");
        Write($"only one card at {100.0 * stops.Count(stop => stop.Cards.Length == 1) / stops.Count:0} % of the questions, from the seventh inning on at {100.0 * stops.Count(stop => stop is { Cards.Length: 1, Inning: >= MatchCommon.LateInning }) / stops.Count(stop => stop.Inning >= MatchCommon.LateInning):0} %");
        Write($"in a half before the seventh inning that has any: {string.Join(' ', inHalves.CountBy(times => times).OrderBy(group => group.Key).Select(group => $"{group.Key}:{group.Value}"))}");
        Write($"first asked at bat in inning {Counted(firstAtBat, inning => inning > MatchCommon.InningMax ? "never" : $"{inning}")}");
        // The number in brackets is the late part of the rate before it, not an addition to it.
        Write($"why, and how often late: {string.Join(", ", reasons.GroupBy(reason => reason.Why).OrderByDescending(why => why.Count()).Select(why => $"{why.Key} {PerMatch(why.Count())} ({PerMatch(why.Count(reason => reason.IsLate))})"))}");
        Write($"close matches: asked {close.Average(match => match.All):0.0} times, {close.Min(match => match.All)} to {close.Max(match => match.All)}; {close.Count(match => match.Late == 0)} of {close.Count} not in the last two innings");
        Write($"clear matches: asked {clear.Average():0.0} times from the seventh inning on, never in {clear.Count(times => times == 0)} of {clear.Count}");
        Write($"duels {paces.Average(match => match.Duels):0.0} a match, none in {paces.Count(match => match.Duels == 0)}, of them close {paces.Count(match => match is { Duels: 0, IsClose: true })}; longest quiet {paces.Average(match => match.Quiet):0.0} innings, more than two in {paces.Count(match => match.Quiet > 2)}, of them close {paces.Count(match => match is { Quiet: > 2, IsClose: true })}");
        Write($"matches by their duels: {Counted(paces.Select(match => match.Duels), many => $"{many}:")}; duels by inning: {Counted(duelInnings, inning => $"{inning}:")}");
        Write($"a choice in {Percent(duelCards, duel => duel.Cards > 1)} of the duels, several that help in {Percent(duelCards, duel => duel.Helpful > 1)}");
        Write($"innings 4 to 7 of open matches: asked {middle.Average():0.0} times: {string.Join(' ', middle.CountBy(times => times).OrderBy(group => group.Key).Select(group => $"{group.Key}:{group.Value}"))}");
    }

    /// <summary>
    /// Percent throws on an empty list, hence the check of advice. The table by times seen simply
    /// has no rows then.
    /// </summary>
    void ReportAdvice()
    {
        Write($"what the notes name is offered in {advised.Count} of {asked.Count} matches");
        ReportLeads("what they name", trusting);
        if (advice.Count > 0)
            Write($"it helps at {PerMatch(advice.Count)} questions a match: among the cards {Percent(advice, card => card.IsCard)}, beaten by a card that costs no more {Percent(advice, card => card.IsOutdone)}, brings most {Percent(advice, card => card.Gain >= card.Other)}");
        foreach (var times in advice.GroupBy(card => card.Seen).OrderBy(times => times.Key))
            Write($"  seen {times.Key} times: {times.Count(),3} questions, {times.Average(card => card.Gain):+0.0} beside {times.Average(card => card.Other):+0.0}, brings most {Percent(times, card => card.Gain >= card.Other)}, beaten {Percent(times, card => card.IsOutdone)}");
    }

    /// <summary>
    /// beyondSpenders covers two ways of playing, so it is halved: 30 in 10 matches prints as 1.5.
    /// The share with a dear card is taken only from the questions at full energy.
    /// </summary>
    void ReportEnergy() =>
        Write($"energy at a question {energy.Average(energy => energy.Left):0.0}, full at {Percent(energy, energy => energy.IsFull)}, {Percent(energy.Where(energy => energy.IsFull), energy => energy.HasDear)} of them with a dear card, too little for a card at {Percent(energy, energy => energy.IsShort)}; {PerMatch(beyondMeans)} turning points a match at which nothing can be paid, {PerMatch(beyondSpenders / 2.0)} for who always takes the highest number or the dearest");

    /// <summary>
    /// The great chances in the last table are divided by the parameter, the rates above them by
    /// the entries in asked.
    /// </summary>
    void ReportGreatChances(int matches)
    {
        Write($"within two runs, where a card helps, asked with {string.Join(", ", bases.GroupBy(at => at.Where).OrderBy(group => group.Key).Select(group => $"{group.Key} {PerMatch(group.Count(at => at.IsAsked))} of {PerMatch(group.Count())}"))}");
        Write($"late close halves with runners: {string.Join(", ", tense.Values.CountBy(why => why).OrderByDescending(group => group.Value).Select(group => $"{group.Key} {group.Value}"))}");
        Write($"a late lead gone or caught up, in halves: {string.Join(", ", turns.CountBy(why => why).OrderByDescending(group => group.Value).Select(group => $"{group.Key} {group.Value}"))}");
        Write($"halves with {Rally} runs of the rivals or more: {rallies.Count}, asked in {rallies.Values.Count(isAsked => isAsked)}");
        foreach (var group in chances.GroupBy(chance => (chance.School, chance.IsLate)).OrderBy(group => group.Key))
            Write($"{group.Key.School,-6} {EarlyOrLate(group.Key.IsLate)} {group.Count() / (double)matches:0.0} great chances a match at which an order helps, asked at {Percent(group, chance => chance.IsAsked)}");
    }

    /// Each choice by itself.
    void Tell()
    {
        foreach (var stop in stops)
        {
            // Gains print with their sign and zero without one, such as +12/-3/0, in the order in
            // which the card holds them.
            var cards = stop.Cards.Select(card => $"{card.Order}({card.Cost}) {string.Join("/", card.Gains.Select(gain => $"{gain:+0;-0;0}"))}");
            Write($"{stop.Playbook} {stop.Side} {stop.Moment} {(stop.IsSolved ? "solved" : "choice")}  {string.Join("  ", cards)}");
        }
        foreach (string moment in silent) Write($"not asked: {moment}");
    }

    /// <summary>
    /// Taking a FormattableString puts off the formatting until here, so decimals get a point in
    /// any culture. Strings inserted into the line are already formatted by then, which is why
    /// Percent and PerMatch use the invariant culture themselves.
    /// </summary>
    static void Write(FormattableString line) => Console.WriteLine(FormattableString.Invariant(line));

    static string EarlyOrLate(bool isLate) => isLate ? "late " : "early";

    /// <summary>
    /// Averages 100 for a hit and 0 for a miss, so three of four give 75. The sequence must not be
    /// empty, since Average throws then.
    /// </summary>
    static string Percent<T>(IEnumerable<T> all, Func<T, bool> counts) => FormattableString.Invariant($"{all.Average(one => counts(one) ? 100.0 : 0):0} %");

    string PerMatch(double times) => FormattableString.Invariant($"{times / asked.Count:0.0}");

    /// <summary>
    /// Groups and sorts by the number, not by its name, so that "never" comes after the innings:
    /// with nine innings, 1, 3, 3 and 10 give "1 1, 3 2, never 1".
    /// </summary>
    static string Counted(IEnumerable<int> all, Func<int, string> name) =>
        string.Join(", ", all.CountBy(one => one).OrderBy(group => group.Key).Select(group => $"{name(group.Key)} {group.Value}"));
}
