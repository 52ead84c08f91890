using System.Globalization;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// Compares what the orders say about a half inning with what it brings, against weaker, equal and stronger sides.
static class Forecasts
{
    static readonly double[] Strengths = [1.25, 1, 0.8];

    /// <param name="Strength">Of the own side beside the other one.</param>
    /// <param name="Said">How likely it was to come, on average.</param>
    public sealed record Forecast(double Strength, bool Bats, string Aim, int Count, double Said, double Came);

    public static int Print(int matches)
    {
        Console.WriteLine("own side       aim                     at-bats   said   came");
        foreach (var (strength, bats, aim, count, said, came) in Compare(matches))
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{strength,-4} {(bats ? "bats" : "in field"),-9} {aim,-22} {count,8} {said,6:0.0} {came,6:0.0}"));
        return 0;
    }

    /// Nobody gives orders, and only the first innings count, which all aim for runs.
    public static Forecast[] Compare(int matches)
    {
        var exhibition = new Exhibition();
        List<(double Strength, bool Bats, Aim Aim, int Said, bool Came)> all = [];
        List<(int Runs, double Said, int Place, int Half, int Left, int Score)> far = [];
        foreach (double strength in Strengths)
            for (int seed = 1; seed <= matches; seed++)
            {
                int school = seed * 7 % exhibition.Schools.Length;
                var core = Exhibition.PlayBall(exhibition.Start(seed, exhibition.Stronger(school, strength), school)).LogicCore;
                core.CurrentInning().BeforeAtBat();
                AutoMatchSimulator.SetInitialOperation();
                List<(AimChance Chance, int Runs)> said = [];
                while (!core.IsGameSet() && core.CurrentInning().inningNumber.current < MatchCommon.InningMax)
                {
                    var half = core.CurrentInning();
                    half.BeforeAtBat();
                    AtBatFromSimulator.ClearCache(keepBefore: true);
                    bool bats = Context.AtBat.IsPlayerTurn;
                    said.AddRange(new AtBatOutlook().Aims.Select(aim => (aim, half.inningScore)));
                    var moment = new MatchMoment(Context.AtBat.AfterGameSituation, half.inningNumber.current * 2) { Reach = LuaHelper.GetReach(half.atBatInfo) };
                    foreach (int n in new[] { 1, 2, 3, 4, 5 }) far.Add((n, moment.ChanceOf(n), moment.Outs * 8 + moment.Runners, half.inningNumber.current, -1, half.inningScore));
                    AutoMatchSimulator.GenerateAtBat();
                    if (half.change)
                    {
                        all.AddRange(said.Select(one => (strength, bats, one.Chance.Aim, one.Chance.Before, half.inningScore - one.Runs >= one.Chance.Aim.Runs != one.Chance.Aim.IsKeptAway)));
                        said.Clear();
                        for (int i = 0; i < far.Count; i++) if (far[i].Left < 0) far[i] = far[i] with { Left = half.inningScore - far[i].Score };
                    }
                    core.FinishInning();
                }
            }
        foreach (var g in far.Where(f => f.Left >= 0).GroupBy(f => (f.Runs, Bucket: (int)(f.Said * 100) switch { < 1 => 0, < 2 => 1, < 4 => 2, < 7 => 4, < 12 => 7, < 20 => 12, < 35 => 20, < 60 => 35, _ => 60 })).OrderBy(g => g.Key))
            Console.WriteLine($"runs {g.Key.Runs} bucket {g.Key.Bucket,2}: n {g.Count(),6} said {100 * g.Average(f => f.Said):0.0} came {100 * g.Average(f => f.Left >= f.Runs ? 1.0 : 0):0.0}");
        foreach (var g in far.Where(f => f.Left >= 0 && f.Place is 0 or 1 or 3 or 7).GroupBy(f => (f.Runs, f.Place)).OrderBy(g => g.Key))
            Console.WriteLine($"runs {g.Key.Runs} place {g.Key.Place,2}: n {g.Count(),6} said {100 * g.Average(f => f.Said):0.0} came {100 * g.Average(f => f.Left >= f.Runs ? 1.0 : 0):0.0}");
        return [.. all.GroupBy(one => (one.Strength, one.Bats, one.Aim.Runs)).Select(group => new Forecast(group.Key.Strength, group.Key.Bats,
            group.First().Aim.Key, group.Count(), group.Average(one => one.Said), group.Average(one => one.Came ? 100.0 : 0)))];
    }
}
