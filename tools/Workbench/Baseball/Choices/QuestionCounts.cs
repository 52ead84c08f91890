/*
 * Look feeds each at-bat to the Course of the running match, End files that Course and starts an
 * empty one, and Report turns the finished ones into averages, distributions and shares. The
 * figures depend on Look seeing the at-bats of a match in playing order, and on End closing the
 * match before the next one begins. Duels and the counts by inning come from a Course's list of
 * questions; closeness, openness and quiet can't, because they also need the at-bats without a
 * question.
 */
using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Workbench.Baseball;

/// How often, when and why a match asks the player.
sealed class QuestionCounts : Measure
{
    // Questions per match. With fewer the player only watches, and with more it gets tedious.
    const int Few = 12, Many = 28;

    // In innings.
    const double Long = 1.5;

    /// <summary>
    /// Opening is the last inning before the middle ones, so the fixed words "innings 4 to 7" in
    /// the report depend on it. Near is a difference in runs.
    /// </summary>
    const int Opening = 3, Near = 2;

    readonly List<Course> matches = [];
    Course now = new();

    /// The course of one match for a player who answers the questions.
    sealed class Course
    {
        /// <summary>
        /// Halves count from 0, so -1 is the half before the match.
        /// </summary>
        int lastHalf = -1, quietHalves;

        public List<AtBatNow> Questions { get; } = [];

        /// The match is close before its last inning.
        public bool IsClose { get; private set; }

        /// The match is still open in the seventh inning.
        public bool IsOpen { get; private set; }

        /// The longest series of innings without a question.
        public double Quiet => quietHalves / 2.0;

        public int Duels => Questions.Count(question => question.Why == AtBatNow.Duel);
        public int InLastTwo => Questions.Count(question => question.Inning > MatchCommon.LateInning);
        /// <summary>
        /// The appended number keeps Min from failing when there is no question at bat, and the
        /// report shows it as "never".
        /// </summary>
        public int FirstAtBat => Questions.Where(question => question.Bats).Select(question => question.Inning).Append(MatchCommon.InningMax + 1).Min();

        public void Note(AtBatNow atBat)
        {
            // Each at-bat overwrites the value, so the last one of the inning decides. A match
            // that ends before this inning doesn't count as open.
            if (atBat.Inning == MatchCommon.LateInning) IsOpen = atBat.Moment.IsOpen;
            if (atBat.Inning < MatchCommon.InningMax) IsClose = atBat.Now.PointDiff <= Near;
            // Quiet can only grow at an at-bat without a question, and by the full halves in
            // between: after a question in half 4, such an at-bat in half 8 gives 8 - 4 - 1 = 3
            // halves, which are 1.5 innings.
            if (atBat.IsAsked)
            {
                Questions.Add(atBat);
                lastHalf = atBat.Moment.Half;
            }
            else quietHalves = Math.Max(quietHalves, atBat.Moment.Half - lastHalf - 1);
        }
    }

    public override void Look(AtBatNow atBat, string school) => now.Note(atBat);

    public override void End()
    {
        base.End();
        matches.Add(now);
        now = new();
    }

    /// <summary>
    /// Needs at least one finished match, since it averages them and reads the first entry.
    /// </summary>
    public override void Report()
    {
        // Sorted, so that a position is a quantile: of 300 matches, entries 15 and 285 enclose the
        // middle nine tenths.
        int[] times = [.. matches.Select(match => match.Questions.Count).Order()];
        Console.WriteLine($"asked {times.Average():0.0} times a match, {times[0]} to {times[^1]}, "
            + $"nine of ten {times[times.Length / 20]} to {times[times.Length * 19 / 20]}, {Few} to {Many} times {times.Percent(many => many is >= Few and <= Many)}");
        // One number for each half with a question: questions in halves 0, 0 and 3 give 2 and 1.
        // Halves without any leave no entry.
        var early = matches.SelectMany(match => match.Questions.Select(question => question.Moment.Half).Where(half => half < MatchMoment.SeventhHalf)
            .CountBy(half => half).Select(half => half.Value));
        Console.WriteLine($"in a half before the seventh inning that has any: {early.Counted()}");
        Console.WriteLine("first asked at bat in inning "
            + matches.Select(match => match.FirstAtBat).Counted(inning => inning > MatchCommon.InningMax ? "never" : $"{inning}"));
        var reasons = matches.SelectMany(match => match.Questions).GroupBy(question => question.Why).OrderByDescending(why => why.Count());
        Console.WriteLine("why, and how often late: "
            + string.Join(", ", reasons.Select(why => $"{why.Key} {PerMatch(why.Count())} ({PerMatch(why.Count(question => question.IsLate))})")));
        ReportByCourse();
    }

    /// A few matches may all be close, or all clear.
    void ReportByCourse()
    {
        var (close, clear) = (matches.FindAll(match => match.IsClose), matches.FindAll(match => !match.IsClose));
        if (close.Count > 0) Console.WriteLine($"close matches: asked {close.Average(match => match.Questions.Count):0.0} times, {close.Min(match => match.Questions.Count)} to "
            + $"{close.Max(match => match.Questions.Count)}; {close.Count(match => match.InLastTwo == 0)} of {close.Count} not in the last two innings");
        int[] late = [.. clear.Select(match => match.Questions.Count(question => question.IsLate))];
        if (late.Length > 0) Console.WriteLine($"clear matches: asked {late.Average():0.0} times from the seventh inning on, "
            + $"never in {late.Count(times => times == 0)} of {late.Length}");
        // Quiet moves in steps of half an inning, so more than 1.5 means at least four halves.
        Console.WriteLine($"duels {matches.Average(match => match.Duels):0.0} a match, none in {matches.Count(match => match.Duels == 0)}, "
            + $"of them close {close.Count(match => match.Duels == 0)}; longest quiet {matches.Average(match => match.Quiet):0.0} innings, "
            + $"more than {Long} in {matches.Count(match => match.Quiet > Long)}, of them close {close.Count(match => match.Quiet > Long)}");
        Console.WriteLine($"matches by their duels: {matches.Select(match => match.Duels).Counted()}");
        int[] middle = [.. matches.FindAll(match => match.IsOpen)
            .Select(match => match.Questions.Count(question => question.Inning is > Opening and <= MatchCommon.LateInning))];
        if (middle.Length > 0) Console.WriteLine($"innings 4 to 7 of open matches: asked {middle.Average():0.0} times: {middle.Counted()}");
    }
}
