namespace Quorvin.Match.Game.Ui;

/// The remaining energy, shown during play so that the player knows whether she could pay for an order.
public sealed class EnergyBadge : Component
{
    [Layout] readonly Text number = null!;

    protected override void OnCreated() => WatchNowAndThen(() => Left, left => number.Value = $"{left}/{Most}");

    // The remaining energy alone would look like a price.
    static int Most => LuaHelper.GetRawOperationCost();

    static int Left => Context.Sequence is { IsAtBatDecided: true } sequence ? sequence.EnergyAtPlay
        : Context.GameData?.LogicCore is { Simulator: not null } core ? core.RemainCost : 0;
}
