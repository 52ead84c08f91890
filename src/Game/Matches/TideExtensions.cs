namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    const int TierAtBat = 2, TierInField = 1;

    static bool Bats => Context.GameData?.LogicCore.Simulator?.IsPlayerTurn() == true;

    /// The points of momentum, out of 100, from which on it has its full effect: the play gets better, and the player may use the
    /// stronger orders.
    public static int ShareToRide => LuaHelper.Constant.Tide.tiers[TierAtBat - 1];

    /// Whether the stronger form of orders is open. It takes more momentum at bat than in the field. A match that has broken off
    /// has no momentum.
    public static bool CanOperateTidalTactics(this Tide tide) =>
        Context.GameData?.LogicCore.Simulator != null && tide.CurrentTier() >= (Bats ? TierAtBat : TierInField);

    /// Whether the stronger form is offered to the player. This mark is the same at bat and in the field.
    public static bool IsToBeRidden(this Tide tide) => tide.CanOperateTidalTactics() && tide.CurrentTier() >= TierAtBat;
}
