namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    /// What a side needs of 100 for the stronger form of orders.
    public static int ShareForOrders => LuaHelper.Constant.Tide.tiers[0];

    /// Whether the stronger form of orders is open.
    public static bool CanOperateTidalTactics(this Tide tide)
    {
        try { return Context.GameData?.LogicCore.Simulator != null && tide.CurrentTier() > 0; }
        catch (Exception) { return false; }     // a button asks even as the match breaks off
    }
}
