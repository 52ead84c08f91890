/*
 * Measures whether the gain promised on an order's card comes true. `Play` runs a match and,
 * before at-bats with runners on base, lets `Compare` take the offered cards. `PlayOn` then calls
 * the Lua function `PlayHalfOn`, which finishes the current half on copies of the match, once
 * without an order and once with each. `Report` averages promised and actual gains per order and
 * aim.
 */
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scripting;

namespace Quorvin.Workbench.Baseball;

/// Compares the gain that the cards show for an order with the actual one, by playing the same half inning many times without and with it.
sealed class Gains
{
    // The match itself stays unchanged.
    const string Script = """
        local function copy(value, known)
            if type(value) ~= 'table' then return value end
            if known[value] then return known[value] end
            local twin = {}
            known[value] = twin
            for key, part in pairs(value) do twin[copy(key, known)] = copy(part, known) end
            return setmetatable(twin, getmetatable(value))
        end

        function PlayHalfOn(id, seed, count, few, many)
            local match, brings = LatestMatch(), { 0, 0 }
            for i = 1, count do
                local known = { [match.tactics] = match.tactics }
                for _, half in ipairs(match.halves) do known[half] = half ~= match.currentInning and half or nil end
                for _, team in ipairs({ match.batFirstTeam, match.fieldFirstTeam }) do
                    for _, member in ipairs(team.order.characters) do
                        for _, rows in ipairs({ member.skills, member.skillEffects, member.captainSkills or {} }) do known[rows] = rows end
                    end
                end
                local trial = copy(match, known)
                local half = trial.currentInning
                local runs = half.inningScore
                Rand.start(seed * 7919 + i * 104729)
                trial:PlayerTeam().decides = false -- or the players call for something themselves where she doesn't
                if id > 0 then trial:OperateTactics(id, false) end
                while not half.change do trial:ProcessInning() end
                if half.inningScore - runs >= few then brings[1] = brings[1] + 1 end
                if half.inningScore - runs >= many then brings[2] = brings[2] + 1 end
            end
            return brings
        end
        """;

    /// <summary>
    /// `Tries` halves are played per order in calls of `AtOnce`, which makes 20 calls.
    /// </summary>
    const int Close = 2, Tries = 40, AtOnce = 2; // a single call is limited to a number of steps

    readonly Exhibition exhibition = new();
    readonly List<(int Order, int Aim, double Said, double Came)> all = [];

    /// The number on the best card before each at-bat.
    readonly List<int> best = [];

    /// <param name="isLast">Only the last inning of close matches, with all the energy saved for it.</param>
    public static int Print(int matches, int first, bool isLast)
    {
        var gains = new Gains();
        for (int seed = first; seed < first + matches; seed++) gains.Play(seed, isLast);
        gains.Report();
        return 0;
    }

    void Play(int seed, bool isLast)
    {
        int school = seed * 7 % exhibition.Schools.Length;
        var core = Exhibition.PlayBall(exhibition.Start(seed, school, (school + 1) % exhibition.Schools.Length, Exhibition.Playbook)).LogicCore;
        // Defines `PlayHalfOn`, which `PlayOn` looks up among the globals, so this has to run
        // before the first comparison.
        LuaHelper.Script.Run(Script);
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        for (int step = 1; !core.IsGameSet(); step++)
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            // The trials restart the random generator with seeds of their own. This number is
            // taken before them and put back before the real at-bat, so the match goes on the same
            // way however many cards were tried.
            int drawn = LuaHelper.GetRandSeed();
            if (isLast) LuaHelper.Script.Run("LatestMatch():PlayerTeam().cost = GetRawOperationCost()");
            var now = Context.AtBat.AfterGameSituation;
            // A runner is needed in either mode. With `isLast`, the inning and the score
            // difference must fit as well.
            if (now.NumOfBaseRunner > 0 && (!isLast || Context.AtBat.InningNumber == MatchCommon.InningMax && now.PointDiff <= Close))
                Compare(OrderMenu.ForPlay().Offers, seed * 100 + step);
            LuaHelper.Script.Run($"Rand.start({drawn})");
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
    }

    void Compare(OrderOffer[] offers, int seed)
    {
        // Without offers there is no best card, and `Max` and `offers[0]` below would throw.
        if (offers.Length == 0) return;
        best.Add(offers.Max(offer => offer.Brings!.Main.Gain));
        // The aims of the first offer stand for all, so the other offers need the same aims in the
        // same order.
        Aim[] aims = [.. offers[0].Brings!.Aims.Select(aim => aim.Aim)];
        // Order 0 means no order. It is played once per at-bat, with the same seeds as every card,
        // so that luck affects both sides of the comparison alike.
        double[] without = PlayOn(0, seed, aims);
        foreach (var offer in offers)
        {
            double[] with = PlayOn(offer.Order.Id, seed, aims);
            // For a side that wants to keep runs away, fewer is better, so the sign is turned: 40
            // percent without and 30 with the order count as a gain of 10.
            for (int aim = 0; aim < aims.Length; aim++)
                all.Add((offer.Order.MasterTactic!.groupId, aim, offer.Brings!.Aims[aim].Gain,
                    (with[aim] - without[aim]) * (aims[aim].IsKeptAway ? -1 : 1)));
        }
    }

    void Report()
    {
        Console.WriteLine("order  aim   cards   said   came");
        foreach (var group in all.GroupBy(one => (one.Order, one.Aim)).OrderBy(group => group.Key))
            Console.WriteLine($"{group.Key.Order,5}  {group.Key.Aim + 1,3}  {group.Count(),6}  {group.Average(one => one.Said),5:+0.0;-0.0}  "
                + $"{group.Average(one => one.Came),5:+0.0;-0.0}");
        // Sorted so that positions give the spread: of 20 values, those at index 2, 18 and 10 are
        // printed as low, high and middle.
        best.Sort();
        if (best.Count > 0) Console.WriteLine($"the best card: {best[best.Count / 10]} to {best[best.Count * 9 / 10]} percent, mostly {best[best.Count / 2]}");
    }

    /// <summary>
    /// Returns how often, in percent, the rest of the half brings at least the runs of the first
    /// and of the last aim. A single aim fills both places with the same value.
    /// </summary>
    static double[] PlayOn(int order, int seed, Aim[] aims)
    {
        double[] times = new double[2];
        for (int first = 0; first < Tries; first += AtOnce)
        {
            // `first` shifts the seed so that each call plays different halves, and the script
            // varies it again for each half within the call.
            var brings = LuaObject.To<List<double>>(LuaHelper.Script.Globals.CallPlain("PlayHalfOn", order, seed + first * 7907, AtOnce,
                aims[0].Runs, aims[^1].Runs))!;
            // Each half adds 100 / 40 = 2.5, so 12 successes come to 30 percent.
            for (int aim = 0; aim < times.Length; aim++) times[aim] += 100 * brings[aim] / Tries;
        }
        return times;
    }
}
