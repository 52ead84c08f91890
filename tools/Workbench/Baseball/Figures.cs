/*
 * Plays `count` matches per setting on several threads and prints one named figure per line.
 * `Print` fixes the order: `Equal` fills the totals from evenly matched teams, `Report` turns them
 * into rates, and `Wins` then measures how often a stronger, coached or unwatched side wins. These
 * all go through `Meet`, which hands each report to a callback on a worker thread, so callbacks
 * guard the shared fields with a lock or `Interlocked`. `Meet` returns only after its last match,
 * which is why the totals can be read without a lock afterwards.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Quorvin.LocalServer;
using Quorvin.Match;
using Quorvin.Model;

namespace Quorvin.Workbench.Baseball;

/// Statistics from many matches between many teams.
sealed class Figures
{
    const int Rout = 10, Clear = 7, Near = 2; // the margin, and the total of both sides
    const int Big = 5, Late = 7; // the runs of a half; the innings
    const int Rounds = 8;
    const int Ahead = 5, AheadAfter = 6; // the runs, and the innings

    readonly Exhibition exhibition = new();
    readonly int count;
    /// <summary>
    /// Indexed by the value of `Play`. `Equal` copies as many entries from each box score as this
    /// array has.
    /// </summary>
    readonly int[] plays = new int[18];
    readonly ConcurrentBag<MatchReplay> idle = []; // each one takes a while to warm up
    readonly List<string> faults = [];
    /// <summary>
    /// Sums over the matches of `Equal`, changed only under the lock on `plays`. The exception is
    /// `routs`, which `Wins` raises with `Interlocked`.
    /// </summary>
    int runs, shutOuts, oneRunGames, clearGames, nearLate, tieBreaks, halves, bigHalves, decided, appearances, atBats, hits, routs, leads, lostLeads;

    Figures(int count) => this.count = count;

    /// <summary>
    /// Returns 1 as exit code when any box score of `Equal` reported a fault, otherwise 0. At most
    /// ten different faults are listed, though the count includes repeated ones.
    /// </summary>
    public static int Print(int count)
    {
        var figures = new Figures(count);
        figures.Equal();
        figures.Report();
        Print("tenthStrongerWins", figures.Wins(figures.Stronger(1.1)));
        // `Wins` adds to `routs` on every call, so it is cleared here and read before the next
        // call. Otherwise "itsRouts" would include the matches of the other settings.
        figures.routs = 0;
        Print("quarterStrongerWins", figures.Wins(figures.Stronger(1.25)));
        Print("itsRouts", (double)figures.routs / count);
        Print("coachWins", figures.Wins(figures.Coached, Exhibition.LeftToBench));
        Print("unwatchedWins", figures.Wins(figures.Even, Exhibition.Unwatched));
        Print("milliseconds", figures.Time());
        Print("contradictions", figures.faults.Count);
        foreach (string fault in figures.faults.Distinct().Take(10)) Console.WriteLine("  " + fault);
        return figures.faults.Count == 0 ? 0 : 1;
    }

    void Equal() => Meet(Even, report =>
    {
        var box = new BoxScore(report);
        lock (plays)
        {
            for (int play = 0; play < plays.Length; play++) plays[play] += box.Plays[play];
            (appearances, atBats, hits) = (appearances + box.Appearances, atBats + box.AtBats, hits + box.Hits);
            runs += box.Score.Sum();
            shutOuts += box.Score.Count(score => score == 0);
            int gap = Math.Abs(box.Score[0] - box.Score[1]);
            if (gap > 0) decided++;
            if (gap == 1) oneRunGames++;
            if (gap >= Clear) clearGames++;
            if (Math.Abs(box.LeadAfter(Late)) <= Near) nearLate++;
            int lead = box.LeadAfter(AheadAfter);
            if (Math.Abs(lead) >= Ahead)
            {
                leads++;
                // A draw also counts as a lost lead, because its sign is 0: five runs ahead after
                // six innings and 6 to 6 at the end raises both `leads` and `lostLeads`.
                if (Math.Sign(lead) != Math.Sign(box.Score[0] - box.Score[1])) lostLeads++;
            }
            if (MatchCommon.IsTieBreak(report.Innings.Count)) tieBreaks++;
            halves += box.Halves.Count;
            bigHalves += box.Halves.Count(half => half >= Big);
            faults.AddRange(box.Faults);
        }
    }, Exhibition.LeftToBench);

    void Report()
    {
        double Share(Play play, double of) => plays[(int)play] / of;
        // Doubles, so that the divisions below don't cut off to whole numbers.
        double walks = plays[(int)Play.Walk], flies = plays[(int)Play.SacrificeFly], steals = plays[(int)Play.Steal];
        Print("average", (double)hits / atBats);
        Print("onBase", (hits + walks) / (atBats + walks + flies));
        // Halved because `runs` holds both sides' scores: 900 runs in 100 matches give 4.5 per
        // team. `shutOuts` is halved for the same reason, while "errors" stays per match.
        Print("runs", runs / 2.0 / count);
        Print("strikeouts", Share(Play.Strikeout, appearances));
        Print("walks", Share(Play.Walk, appearances));
        Print("homeRuns", Share(Play.HomeRun, appearances));
        Print("doubles", Share(Play.Double, hits));
        Print("triples", Share(Play.Triple, hits));
        Print("steals", steals / (steals + plays[(int)Play.CaughtStealing]));
        Print("errors", Share(Play.Error, count));
        Print("shutOuts", shutOuts / 2.0 / count);
        // Margins are shares of the decided matches only, whereas draws and tie breaks are shares
        // of all matches.
        Print("oneRunGames", (double)oneRunGames / decided);
        Print("clearGames", (double)clearGames / decided);
        Print("tieBreaks", (double)tieBreaks / count);
        Print("draws", 1 - (double)decided / count);
        Print("nearAfterSeven", (double)nearLate / count);
        Print("bigHalves", (double)bigHalves / halves);
        Print("lostLeads", (double)lostLeads / leads);
    }

    Func<int, MatchStart> Stronger(double factor)
    {
        // Built once before the matches start, so seeds that fall on the same school share one
        // strengthened order.
        MatchDetailOrder[] stronger = [.. exhibition.Schools.Select((_, school) => exhibition.Stronger(school, factor))];
        return seed => exhibition.Start(seed, stronger[seed % stronger.Length], seed % stronger.Length);
    }

    // The same team on both sides, one of them with orders.
    MatchStart Coached(int seed)
    {
        int school = seed % exhibition.Schools.Length;
        // Both teams are equal, so clearing `coached` on one of them leaves the orders as the
        // difference to measure. It has to happen here, before `Meet` writes the start to JSON.
        var start = exhibition.Start(seed, school, school, Exhibition.Playbook);
        (start.batFirst ? start.fieldFirstTeam : start.batFirstTeam).coached = false;
        return start;
    }

    MatchStart Even(int seed) => exhibition.Start(seed, seed % exhibition.Schools.Length, seed % exhibition.Schools.Length, Exhibition.Playbook);

    // Draws are ignored.
    double Wins(Func<int, MatchStart> start, string? history = null)
    {
        int won = 0, lost = 0;
        Meet(start, report =>
        {
            if (report.PlayerScore > report.RivalScore) Interlocked.Increment(ref won);
            if (report.PlayerScore < report.RivalScore) Interlocked.Increment(ref lost);
            if (report.PlayerScore >= Rout) Interlocked.Increment(ref routs);
        }, history);
        // With 60 won, 30 lost and 10 drawn this is 60 / 90, about 0.667.
        return (double)won / (won + lost);
    }

    // The best of several rounds, because other programs may be running.
    double Time()
    {
        var replay = exhibition.Replay();
        // Written to JSON in advance, so that only the replay itself is timed.
        string[] starts = [.. Enumerable.Range(1, 200)
            .Select(seed => GameJson.Write(exhibition.Start(seed, seed % exhibition.Schools.Length, seed % exhibition.Schools.Length, Exhibition.Playbook)))];
        // Runs round after round, so the eight timings of one match lie far apart and a short
        // disturbance spoils only some of them. The fastest of each match is kept, which also
        // drops the slow first round, and these minimums are averaged.
        return Enumerable.Range(0, Rounds).SelectMany(_ => starts.Select((start, match) =>
        {
            long begun = Stopwatch.GetTimestamp();
            replay.Play(start);
            return (Match: match, Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
        })).GroupBy(play => play.Match).Average(plays => plays.Min(play => play.TotalMilliseconds));
    }

    /// <summary>
    /// Seeds run from 1 to `count`, as the upper bound of `Parallel.For` is exclusive. `look` is
    /// called for several matches at once.
    /// </summary>
    void Meet(Func<int, MatchStart> start, Action<MatchReport> look, string? history = null) => Parallel.For(1, count + 1, seed =>
    {
        // A replay belongs to one thread from here until it goes back into `idle`, so two matches
        // never share one. New ones are made only when none is free, and later calls of `Meet`
        // reuse them.
        if (!idle.TryTake(out var replay)) replay = exhibition.Replay();
        look(replay.Play(GameJson.Write(start(seed)), history));
        idle.Add(replay);
    });

    static void Print(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {value:0.###}"));
}
