/*
 * Checks how well the outlook before each at-bat predicts the rest of the half inning. `Compare`
 * plays matches for each strength, notes every aim's probability together with the score at that
 * moment, and settles these notes once the half is over. `Print` shows the averages side by side,
 * both in percent.
 */
using System.Globalization;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// Compares the predicted results of a half inning with the actual ones, against weaker, equal and stronger teams.
static class Forecasts
{
    static readonly double[] Strengths = [1.25, 1, 0.8];

    /// <param name="Strength">The strength of the team relative to the opponent.</param>
    /// <param name="Said">The average predicted probability.</param>
    public sealed record Forecast(double Strength, bool Bats, string Aim, int Count, double Said, double Came);

    public static int Print(int matches)
    {
        Console.WriteLine("own side       aim                     at-bats   said   came");
        foreach (var (strength, bats, aim, count, said, came) in Compare(matches))
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{strength,-4} {(bats ? "bats" : "in field"),-9} {aim,-22} {count,8} {said,6:0.0} {came,6:0.0}"));
        return 0;
    }

    /// Nobody gives orders, and only the first innings count, in which all teams play for many runs.
    public static Forecast[] Compare(int matches)
    {
        var exhibition = new Exhibition();
        List<(double Strength, bool Bats, Aim Aim, int Said, bool Came)> all = [];
        foreach (double strength in Strengths)
            for (int seed = 1; seed <= matches; seed++)
            {
                // The team meets its own school at normal strength, so `strength` is the only
                // difference between the sides.
                int school = seed * 7 % exhibition.Schools.Length;
                var core = Exhibition.PlayBall(exhibition.Start(seed, exhibition.Stronger(school, strength), school)).LogicCore;
                core.CurrentInning().BeforeAtBat();
                AutoMatchSimulator.SetInitialOperation();
                List<(AimChance Chance, int Runs)> said = [];
                while (!core.IsGameSet() && core.CurrentInning().inningNumber.current < MatchCommon.LateInning)
                {
                    // Held in a variable because it is still needed after the at-bat, to see
                    // whether the half ended and with how many runs.
                    var half = core.CurrentInning();
                    half.BeforeAtBat();
                    AtBatFromSimulator.ClearCache(keepBefore: true);
                    bool bats = Context.AtBat.IsPlayerTurn;
                    said.AddRange(new AtBatOutlook().Aims.Select(aim => (aim, half.inningScore)));
                    AutoMatchSimulator.GenerateAtBat();
                    if (half.change)
                    {
                        // Only runs after the prediction count. With 1 run then and 3 at the end,
                        // an aim of 2 runs is reached, which is a success for the side at bat but
                        // a failure if the aim is to keep them away.
                        all.AddRange(said.Select(one => (strength, bats, one.Chance.Aim, one.Chance.Before,
                            half.inningScore - one.Runs >= one.Chance.Aim.Runs != one.Chance.Aim.IsKeptAway)));
                        // The next half must start without notes, or they would be settled against
                        // the wrong score.
                        said.Clear();
                    }
                    core.FinishInning();
                }
            }
        // Each outcome counts as 100 or 0, so the average is a percentage comparable with `Said`.
        return [.. all.GroupBy(one => (one.Strength, one.Bats, one.Aim.Runs)).Select(group => new Forecast(group.Key.Strength, group.Key.Bats,
            group.First().Aim.Key, group.Count(), group.Average(one => one.Said), group.Average(one => one.Came ? 100.0 : 0)))];
    }
}
