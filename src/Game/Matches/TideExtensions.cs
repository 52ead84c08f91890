using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    const int TierAtBat = 2, TierInField = 1;

    /// Whether one of these orders could be given in its stronger form, and gains by it.
    public static bool CanBeTidal(this List<Tactics> tactics) => Context.Sequence!.Data.CurrentTide[0].CanOperateTidalTactics()
        && tactics.Exists(tactic => tactic.EnoughTidalCost && OrderOutlook.IsBetterWithTide(tactic));

    /// Whether the stronger form of orders is open.
    public static bool CanOperateTidalTactics(this Tide tide)
    {
        try { return Context.GameData?.LogicCore.Simulator is { } simulator && tide.CurrentTier() >= (simulator.IsPlayerTurn() ? TierAtBat : TierInField); }
        catch (Exception) { return false; }     // a button asks even as the match breaks off
    }
}
