using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.NeoLogic.LuaData;

namespace Quorvin.Workbench.Baseball;

/// Whether it is worthwhile to use the momentum.
sealed class MomentumCounts : Measure
{
    /// The gain at each stop in percent; null when it isn't available.
    readonly List<int?> rides = [];

    public override void Weigh(AtBatNow atBat, string school, OrderMenu menu) =>
        rides.Add(Match.Game.Sequence.Data.GetCurrentTide()[0].IsToBeRidden() ? menu.GainByTide ?? 0 : null);

    public override void Report() => Console.WriteLine($"momentum open at {rides.Percent(gain => gain != null)} of the stops, "
        + $"worth it at {rides.Percent(gain => gain > 0)}, {PerMatch(rides.Count(gain => gain > 0))} times a match, "
        + $"for {rides.Where(gain => gain > 0).Average():0.0} percent");
}
