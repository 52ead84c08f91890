using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

public static class OrderManipulationLogic
{
    /// The player's school has this place on the bench.
    public static bool IsAvailableBench(int battingOrder) => LineUpRules.IsOpen(battingOrder, Player.Team.Data?.order?.AvailableBench ?? 0);
}
