namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    const int TierAtBat = 2, TierInField = 1;

    /// Whether the stronger form of orders is open. At bat it takes more than in the field.
    public static bool CanOperateTidalTactics(this Tide tide)
    {
        try { return Context.GameData?.LogicCore.Simulator is { } match && tide.CurrentTier() >= (match.IsPlayerTurn() ? TierAtBat : TierInField); }
        catch (Exception) { return false; }     // a button asks even as the match breaks off
    }
}
