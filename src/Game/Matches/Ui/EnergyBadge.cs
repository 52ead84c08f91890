namespace Quorvin.Match.Game.Ui;

/// The energy that is left while the match runs: who thinks of a call of her own wants to know what she can pay.
public sealed class EnergyBadge : Component
{
    [Layout] readonly Text number = null!;

    protected override void OnCreated() => WatchNowAndThen(() => Left, left => number.Value = $"{left}/{Most}");

    // Alone it would look like a price.
    static int Most => LuaHelper.GetRawOperationCost();

    static int Left => Context.Sequence is { IsAtBatDecided: true } sequence ? sequence.EnergyAtPlay
        : Context.GameData?.LogicCore is { Simulator: not null } core ? core.RemainCost : 0;
}
