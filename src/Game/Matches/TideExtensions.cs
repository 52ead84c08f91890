namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    const int TierAtBat = 2, TierInField = 1;

    static bool Bats => Context.GameData?.LogicCore.Simulator?.IsPlayerTurn() == true;

    static int TierToRide => Bats ? TierAtBat : TierInField;

    /// Of 100 points of momentum, from which on the stronger form of orders is open.
    public static int ShareToRide => LuaHelper.Constant.Tide.tiers[TierToRide - 1];

    /// Whether the stronger form of orders is open. At bat it takes more than in the field. A match that has broken off has none.
    public static bool CanOperateTidalTactics(this Tide tide) => Context.GameData?.LogicCore.Simulator != null && tide.CurrentTier() >= TierToRide;
}
