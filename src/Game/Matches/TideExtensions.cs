namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    const int TierAtBat = 2, TierInField = 1;

    static int TierForOrders => Context.GameData?.LogicCore.Simulator?.IsPlayerTurn() == false ? TierInField : TierAtBat;

    /// What the side of the player needs of 100 for the stronger form of orders.
    public static int ShareForOrders => ShareFrom(TierForOrders);
    public static int ShareAtBat => ShareFrom(TierAtBat);
    public static int ShareInField => ShareFrom(TierInField);

    static int ShareFrom(int tier) => LuaHelper.Constant.Tide.tiers[tier - 1];

    /// Whether the stronger form of orders is open.
    public static bool CanOperateTidalTactics(this Tide tide)
    {
        try { return Context.GameData?.LogicCore.Simulator != null && tide.CurrentTier() >= TierForOrders; }
        catch (Exception) { return false; }     // a button asks even as the match breaks off
    }
}
