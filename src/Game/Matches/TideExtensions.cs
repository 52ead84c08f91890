namespace Quorvin.Match.NeoLogic.LuaData;

public static class TideExtensions
{
    const int TierAtBat = 2, TierInField = 1;

    static bool Bats => Context.GameData?.LogicCore.Simulator?.IsPlayerTurn() == true;

    /// Of 100 points of momentum, from which on all of it can be felt: the play gets better, and she may ride it.
    public static int ShareToRide => LuaHelper.Constant.Tide.tiers[TierAtBat - 1];

    /// Whether the stronger form of orders is open. At bat it takes more than in the field. A match that has broken off has none.
    public static bool CanOperateTidalTactics(this Tide tide) =>
        Context.GameData?.LogicCore.Simulator != null && tide.CurrentTier() >= (Bats ? TierAtBat : TierInField);

    /// Whether she is offered that form: past one mark, which is the same at bat and in the field.
    public static bool IsToBeRidden(this Tide tide) => tide.CanOperateTidalTactics() && tide.CurrentTier() >= TierAtBat;
}
