namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    /// Whether the stronger form of orders is open.
    public static bool CanOperateTidalTactics(this Tide tide)
    {
        try { return Context.GameData?.LogicCore.Simulator != null && tide.CurrentTier() > 0; }
        catch (Exception) { return false; }     // a button asks even as the match breaks off
    }
}
