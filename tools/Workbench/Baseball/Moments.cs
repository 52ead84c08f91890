/*
 * Measures what each order is worth by playing a chosen situation many times in the Lua script.
 * Run first computes with Worth how likely a run is from each situation to the end of the half.
 * Then it tries each order for a short stretch of play, and a trial that ends without a run and
 * with the half still open is rated by that table. Print shows these trials and then the wider
 * table of RunChances. All simulation goes through Play, which builds a script host for each
 * series, so the parallel work shares no Lua state.
 */
using System.Globalization;
using Quorvin.Lua;
using Quorvin.LocalServer;
using Quorvin.Scripting;
using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Workbench.Baseball;

/// Tries every order in a suitable situation, and computes the chance of the opponent or the own side to score.
static class Moments
{
    /// <summary>
    /// A situation is outs * 8 plus 1 for a runner on first, 2 for second and 4 for third. First
    /// and third with one out is 8 + 1 + 4 = 13, and the highest is 2 * 8 + 7 = 23.
    /// </summary>
    const int Situations = 24, // combinations of runners and outs
        MostRuns = 4;
    /// <summary>
    /// These are places in the batting order, counted from 1. The script puts the batters just
    /// before this one on base, wrapping around: with batter 2, the runner on first is batter 1, on
    /// second batter 9 and on third batter 8.
    /// </summary>
    const int Batter = 2, Bunter = 8; // a good batter, with fast runners on base, and one of the last batters

    // Repeats one at-bat many times, with and without the order. Each result is rated by the chance to score from there.
    const string Script = """
        require('game')

        local worth

        function Prepare(startData, chances)
            match, worth = Simulator.new(CreatInitialDataByJson(startData)), chances
            match:Playball()
        end

        local function face(situation, batter, seed)
            local offence, defence, runners = match.batFirstTeam, match.fieldFirstTeam, situation % 8
            defence.order.fielders[1].pitched, offence.order.next, offence.streak = 0, batter, 0
            offence.score, defence.score, offence.steals = 0, 0, false
            match:open(5, true)
            local half, batters = match.currentInning, offence.order.batters
            local bases = half.ground
            half.outs = (situation - runners) / 8
            local function before(places) return batters[(batter - places + 8) % 9 + 1] end
            bases.first = runners % 2 == 1 and before(1) or nil
            bases.second = runners % 4 > 1 and before(2) or nil
            bases.third = runners > 3 and before(3) or nil
            for _, team in ipairs({ offence, defence }) do
                team.cost, team.tide.value, team.tide.tier, team.seen = 20, team.tide.start, 0, {}
            end
            Rand.start(seed * 7919)
            half:BeforeAtBat()
            return half
        end

        -- To the end of the half: how often it brings one run, two and so on, or more.
        function Worth(situation, batter, most, first, count)
            local scored = {}
            for runs = 1, most do scored[runs] = 0 end
            for seed = first, first + count - 1 do
                local half = face(situation, batter, seed)
                while not half.change do match:ProcessInning() end
                for runs = 1, math.min(most, half.inningScore) do scored[runs] = scored[runs] + 1 end
            end
            return scored
        end

        local function bat(half)
            local batters = half.batters
            while half.batters == batters and not half.change do match:ProcessInning() end
        end

        function Try(situation, batter, id, boosted, isSteal, first, count)
            local chance = 0
            for seed = first, first + count - 1 do
                local half = face(situation, batter, seed)
                local bases, tactic = half.ground, match:findTactic(id)
                if isSteal or tactic and tactic.timing == 2 then match:ProcessInning() end
                if tactic and half.atBatLoaded and not half.change then
                    local team = match:PlayerTeam()
                    team.tide.tier = boosted and 2 or 0
                    match.OperateTactics(match, id, boosted)
                    if #match.operations == 0 then error('order ' .. id .. ' was refused') end
                    match.operations = {}
                    team.tide.value = team.tide.start
                    team.tide:compare()
                    half:weigh()
                end
                bat(half)
                if isSteal and not half.change then -- the next batter's runner goes
                    half:BeforeAtBat()
                    half.offenceTeam.orders.steal = bases.first ~= nil and bases.second == nil
                    bat(half)
                end
                if half.inningScore > 0 then
                    chance = chance + 1
                elseif not half.change then
                    chance = chance + worth[half.outs * 8 + (bases.first and 1 or 0) + (bases.second and 2 or 0) + (bases.third and 4 or 0) + 1]
                end
            end
            return chance
        end
        """;

    /// <param name="Chances">The chance of a run: without the order, with it, and with its stronger form if there is one.</param>
    public sealed record Trial(int Order, string Runners, int Outs, bool IsBatting, double[] Chances)
    {
        /// The gain for the side that gives the order.
        public double Gain => (Chances[1] - Chances[0]) * (IsBatting ? 1 : -1);
    }

    /// <summary>
    /// The count is the number of repetitions for each single chance, not for the whole table, so
    /// the time grows with it for every order and situation.
    /// </summary>
    public static int Print(int count)
    {
        Console.WriteLine("order  runners     outs  without  with  boosted");
        foreach (var trial in Run(count))
            Console.WriteLine($"{trial.Order}  {trial.Runners,-13}  {trial.Outs}  "
                + $"{string.Join("   ", trial.Chances.Select(chance => chance.ToString("0.000", CultureInfo.InvariantCulture))),-21}  "
                + Manager.Master.Tactic.Get(trial.Order)?.title);
        var chances = RunChances(count);
        for (int runs = 1; runs <= MostRuns; runs++)
        {
            Console.WriteLine($"{runs} or more runs from there, by the outs, with nobody on base to full bases");
            // Eight neighbouring situations share the same outs, so each printed line is one
            // number of outs, with the runners in the order of their bits.
            foreach (double[][] outs in chances.Chunk(8))
                Console.WriteLine(string.Join(", ", outs.Select(chance => chance[runs - 1].ToString("0.000", CultureInfo.InvariantCulture))));
        }
        return 0;
    }

    /// For each number of outs and combination of runners, the probabilities of one run, two runs and so on in the rest of a half, with average batters.
    public static double[][] RunChances(int count)
    {
        var exhibition = new Exhibition();
        string start = GameJson.Write(Start(exhibition, true));
        // The order is kept because the position in the result is the situation.
        return [.. Enumerable.Range(0, Situations).AsParallel().AsOrdered().Select(situation =>
        {
            // Each of the nine batters leads off in turn, and the average below weighs them
            // equally.
            double[][] chances = [.. Enumerable.Range(1, 9).Select(batter => Worth(exhibition, count, start, situation, batter))];
            return Enumerable.Range(0, MostRuns).Select(run => chances.Average(chance => chance[run])).ToArray();
        })];
    }

    public static Trial[] Run(int count)
    {
        var exhibition = new Exhibition();
        string batting = GameJson.Write(Start(exhibition, true)), fielding = GameJson.Write(Start(exhibition, false));
        // The table starts with the batter after the one on trial, because his at-bat is over when
        // it is consulted: for 8 that is 8 % 9 + 1 = 9, for 2 it is 3. Index 0 is the chance of at
        // least one run. It must be complete before the trials below, which look it up by batter.
        var worth = new[] { Bunter, Batter }.ToDictionary(batter => batter, batter => Enumerable.Range(0, Situations).AsParallel().AsOrdered()
            .Select(situation => Worth(exhibition, count, batting, situation, batter % 9 + 1)[0]).ToArray());
        return [.. Exhibition.Playbook.Select(id => exhibition.Content.Playbook.Tactics[id]).Where(tactic => !tactic.substitution)
            .AsParallel().AsOrdered().Select(tactic =>
        {
            var (moment, outs) = MomentOf(tactic.groupId);
            // Empty bases give one empty word, which adds 0. Two outs with a runner on second
            // gives 2 * 8 + 2 = 18.
            int situation = outs * 8 + moment.Split(' ').Sum(runner => runner switch { "first" => 1, "second" => 2, "third" => 4, _ => 0 });
            // The groups from 2300 to 2599 belong to the fielding side. For them a lower chance of
            // a run is a gain.
            bool isBatting = tactic.groupId is < 2300 or >= 2600;
            // In the script the team that bats first is always on offence, so a fielding order
            // needs a start of its own, with the player's team on the other side.
            string start = isBatting ? batting : fielding;
            // Pitches to the ninth batter instead of the eighth.
            double[] chances = tactic.groupId == IntentionalWalk
                ? [Worth(exhibition, count, start, situation, 8)[0], Worth(exhibition, count, start, situation + 1, 9)[0]]
                : [Try(0, false), Try(tactic.id, false), .. tactic.tidalEffectExit ? [Try(tactic.id, true)] : Array.Empty<double>()];
            return new Trial(tactic.id, moment, outs, isBatting, chances);

            // Order 0 is the trial without an order. Every trial uses the seeds 1 to count, and
            // the script restarts the random numbers from the seed, so the chances compared here
            // begin from the same draws.
            double Try(int id, bool boosted)
            {
                int batter = tactic.groupId == Bunt ? Bunter : Batter;
                // Each part returns a sum of chances over its seeds. The parts are added up and
                // divided by all repetitions, since the last part may be shorter.
                return Play(exhibition, count, start, worth[batter], "Try", situation, batter, id, boosted, tactic.groupId == WatchRunners)
                    .Sum(part => part.Number) / count;
            }
        })];
    }

    /// <summary>
    /// The result at index 0 is the chance of one run or more, at index 1 of two or more, and so
    /// on. A half with three runs counts in the first three entries, so the values never rise along
    /// the array. Run also calls this directly for the intentional walk: situation 18 with batter 8
    /// against 19 with batter 9, as the walk fills first base.
    /// </summary>
    static double[] Worth(Exhibition exhibition, int count, string start, int situation, int batter)
    {
        double[][] parts = [.. Play(exhibition, count, start, null, "Worth", situation, batter, MostRuns).Select(part => LuaObject.To<double[]>(part)!)];
        // With 1000 repetitions in parts of 140 and 150 scoring halves, the chance is 290 / 1000 =
        // 0.29.
        return [.. Enumerable.Range(0, MostRuns).Select(run => parts.Sum(part => part[run]) / count)];
    }

    // In parts, because a single call is limited to a number of steps.
    static IEnumerable<LuaValue> Play(Exhibition exhibition, int count, string start, double[]? worth, string function, params LuaValue[] arguments)
    {
        // This is an iterator, so the host is built when the caller starts to enumerate, and again
        // if it enumerates twice.
        var scripts = new ScriptHost(exhibition.Content.MatchScript);
        scripts.Run(Script);
        var chances = new LuaTable();
        // Lua counts from 1, and the script adds the same 1 when it reads the table. Without a
        // table of chances the loop doesn't run, and the script's Worth doesn't need one.
        for (int situation = 0; situation < worth?.Length; situation++) chances[situation + 1] = worth[situation];
        // The seeds continue from part to part, so none repeats: 1200 gives 1 to 500, 501 to 1000
        // and 1001 to 1200.
        foreach (int[] part in Enumerable.Range(1, count).Chunk(500))
        {
            scripts.Globals.CallPlain("Prepare", start, chances); // restarted, or all halves would stay in memory
            // The first seed and the number of seeds are the last two parameters of both script
            // functions.
            yield return scripts.Globals.CallPlain(function, [.. arguments, part[0], part.Length]);
        }
    }

    /// <summary>
    /// Gives each group a moment in which its orders make sense. The words must be those that Run
    /// turns into bits, as any other word counts as no runner.
    /// </summary>
    static (string Runners, int Outs) MomentOf(int group) => group switch
    {
        SwingForPower => ("", 2),
        Bunt => ("first second", 0),
        SwingForContact or Overpower or BreakingBalls => ("third", 1),
        RunHard or IntentionalWalk => ("second", 2),
        PitchToContact or PlayDeep => ("first", 2),
        LiftDeep or InfieldIn => ("first third", 1),
        HitAndRun or Steal or PickOffThrow or WatchRunners => ("first", 1),
        _ => ("first second", 1),
    };

    static MatchStart Start(Exhibition exhibition, bool batting)
    {
        // Both sides are the same school, so that a difference in strength doesn't hide the effect
        // of an order. The remainder keeps the place valid when there are fewer than 21 schools.
        int seed = batting ? 2 : 1, school = 20 % exhibition.Schools.Length;
        var start = exhibition.Start(seed, school, school, Exhibition.Playbook);
        (start.batFirst ? start.fieldFirstTeam : start.batFirstTeam).coached = false;
        return start;
    }
}
