/*
 * Checks the at-bats of a match report against the rules of baseball and against the scripts' own
 * totals. The constructor does all the work: it counts the halves in playing order, carrying
 * score, batting order and next batter along, and then compares the sums with the players' lines.
 * Side 0 is the visitors, side 1 the home team. A broken rule doesn't stop the count but is added
 * to Faults, which a caller reads after construction.
 */
using Quorvin.Match;
using Quorvin.Model;
using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

namespace Quorvin.Workbench.Baseball;

/// Counts a finished match play by play, and collects everything that is impossible.
sealed class BoxScore
{
    public readonly int[] Plays = new int[18];
    public readonly List<string> Faults = [];
    public readonly int[] Score = new int[2]; // of the visitors and of the home team
    /// <summary>
    /// Visitors and home team alternate, and LeadAfter tells them apart by even and odd index. That
    /// holds as long as a bottom half without plays, which adds no entry, is the last one.
    /// </summary>
    public readonly List<int> Halves = []; // the runs of each half

    readonly MatchReport report;
    /// <summary>
    /// Runners still on base when a half ends, and runners put there by the tie-break. Both are
    /// needed to balance the plate appearances.
    /// </summary>
    readonly int[] leftOnBase = new int[2], placed = new int[2];
    readonly int[] plateAppearances = new int[2];
    readonly Dictionary<int, ulong>[] batters = [[], []];
    readonly int[] nextBatter = new int[2];

    public BoxScore(MatchReport report)
    {
        this.report = report;
        var innings = report.Innings;
        for (int n = 0; n < innings.Count; n++)
        {
            Count(innings[n].top, 0, n + 1);
            if (innings[n].bottom.Count > 0) Count(innings[n].bottom, 1, n + 1);
        }
        CompareWithLines();
    }

    public int Of(params Play[] plays) => plays.Sum(play => Plays[(int)play]);

    /// The lead of the visitors.
    public int LeadAfter(int innings) => Halves.Take(innings * 2).Select((runs, half) => half % 2 == 0 ? runs : -runs).Sum();

    public int Hits => Of(Play.Single, Play.Double, Play.Triple, Play.HomeRun);
    /// <summary>
    /// The same batter stays up during a steal, a caught stealing or a pick-off, so these are no
    /// appearances.
    /// </summary>
    public int Appearances => Plays.Sum() - Of(Play.Steal, Play.CaughtStealing, Play.PickOff);
    public int AtBats => Appearances - Of(Play.Walk, Play.SacrificeFly, Play.SacrificeBunt);

    void Count(List<MatchAtBat> half, int side, int inning)
    {
        // In a tie-break the last two batters start on base: if place 0 bats next, place 8 is on
        // first and place 7 on second. The lookup throws if one of these places hasn't batted yet.
        ulong[] bases = MatchCommon.IsTieBreak(inning)
            ? [batters[side][(nextBatter[side] + 8) % 9], batters[side][(nextBatter[side] + 7) % 9], 0] : new ulong[3];
        placed[side] += bases.Count(id => id != 0);
        int outs = 0, before = Score[side];
        foreach (var play in half)
        {
            var (kind, after) = ((Play)play.result, play.afterGameSituation!);
            string where = $"{inning} {(side == 0 ? "top" : "bottom")} {kind}";
            Plays[play.result]++;
            bool isSteal = kind is Play.Steal or Play.CaughtStealing or Play.PickOff;
            if (!isSteal) CheckBatter(play.hitterId, side, where);
            int runs = after.offenceScore - Score[side], newOuts = after.outCount - outs;
            Check(newOuts == OutsOf(kind), $"{where}: {newOuts} outs");
            Check(after.defenseScore == Score[1 - side], $"{where}: the other side's score has changed");
            Check(runs == 0 || after.outCount < 3, $"{where}: a run with the last out");
            Check(kind != Play.SacrificeFly || runs == 1 && bases[2] != 0, $"{where}: without a run");

            // Every runner, and the batter unless she is out, must be on base, out or home.
            int runners = bases.Count(id => id != 0), now = after.baseSituation.Count(id => id != 0);
            // Counts runners only, not the batter's own out, so a double play takes away one
            // runner although it makes two outs.
            int runnersOut = kind is Play.DoublePlay or Play.CaughtStealing or Play.PickOff or Play.ForceOut ? 1 : 0;
            int reached = kind is Play.Single or Play.Double or Play.Triple or Play.HomeRun or Play.Walk or Play.Error or Play.ForceOut ? 1 : 0;
            // A home run with two on gives 2 + 1 - 0 - 3 = 0 runners, a force-out with one on
            // gives 1 + 1 - 1 - 0 = 1.
            Check(runners + reached - runnersOut - runs == now, $"{where}: {runners} runners became {now} with {runs} runs");
            Check((play.ballistic != null) == kind is not (Play.Walk or Play.Strikeout or Play.Steal or Play.CaughtStealing or Play.PickOff),
                $"{where}: flight of the ball");
            if (reached == 1 && kind != Play.HomeRun) Check(after.baseSituation.Contains(play.hitterId), $"{where}: the batter isn't on base");
            (Score[side], outs, bases) = (after.offenceScore, after.outCount, after.baseSituation);
        }
        leftOnBase[side] += bases.Count(id => id != 0);
        Halves.Add(Score[side] - before);
    }

    static int OutsOf(Play play) => play switch
    {
        Play.DoublePlay => 2,
        Play.Out or Play.Strikeout or Play.CaughtStealing or Play.ForceOut or Play.SacrificeFly or Play.SacrificeBunt or Play.PickOff => 1,
        _ => 0,
    };

    // The batting order must stay the same, except for substitutes, who must stay in.
    void CheckBatter(ulong id, int side, string where)
    {
        var order = batters[side];
        int place = nextBatter[side];
        // A new id may take over a place, but an id already known at another place is a fault. The
        // order moves on to the next place either way.
        Check(!order.Any(batter => batter.Value == id && batter.Key != place), $"{where}: {id} bats out of order");
        order[place] = id;
        nextBatter[side] = (place + 1) % 9;
        plateAppearances[side]++;
    }

    // The scripts' numbers for each player must add up to the same totals.
    void CompareWithLines()
    {
        var match = report.Match;
        MatchDetail[] lines = [match.PlayerTeam().ToMatchDetailData()!, match.OpponentTeam().ToMatchDetailData()!];
        // The player's line comes first in the array. After this swap index 0 is the visitors, as
        // in Score.
        if (!match.batFirst) Array.Reverse(lines);
        var fielders = lines.SelectMany(line => line.characterFielderResults).ToArray();
        var pitchers = lines.SelectMany(line => line.characterPitcherResults).ToArray();
        Same("hits", Hits, fielders.Sum(line => line.hits), pitchers.Sum(line => line.hits));
        Same("home runs", Of(Play.HomeRun), fielders.Sum(line => line.homeruns), pitchers.Sum(line => line.homeruns));
        Same("walks", Of(Play.Walk), fielders.Sum(line => line.fourball), pitchers.Sum(line => line.fourball));
        Same("strikeouts", Of(Play.Strikeout), fielders.Sum(line => line.strikeouts), pitchers.Sum(line => line.strikeouts));
        Same("at-bats", AtBats, fielders.Sum(line => line.atBats));
        Same("errors", Of(Play.Error), fielders.Sum(line => line.errors));
        Same("steals", Of(Play.Steal), fielders.Sum(line => line.stolenBases));
        Same("runs", Score.Sum(), pitchers.Sum(line => line.runs));
        Check(pitchers.All(line => line.earnedRuns <= line.runs), "more earned runs than runs");
        Check(fielders.Sum(line => line.runsBattedIn) <= Score.Sum(), "more runs batted in than runs");
        for (int side = 0; side < 2; side++)
        {
            Same("score", Score[side], lines[side].teamResult.score, side == 0 == match.batFirst ? report.PlayerScore : report.RivalScore);
            // The outs of a side are found with the other side's pitchers: 5 innings and 2 outs
            // make 17.
            int outs = lines[1 - side].characterPitcherResults.Sum(line => line.inningsPitched * 3 + line.outInInning);
            // Each batter ends up out, home or left on base, and the placed runners do so without
            // having batted. With 27 outs, 3 runs, 6 left on base and none placed, 36 must have
            // batted.
            Same("plate appearances", plateAppearances[side], outs + Score[side] + leftOnBase[side] - placed[side]);
        }
    }

    void Same(string what, int count, params ReadOnlySpan<int> others)
    {
        foreach (int other in others) Check(count == other, $"{what}: {count} and {other}");
    }

    void Check(bool holds, string fault)
    {
        if (!holds) Faults.Add(fault);
    }
}
