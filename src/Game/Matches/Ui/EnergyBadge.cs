namespace Quorvin.Match.Game.Ui;

/// The energy that is left while the match runs: who thinks of a call of her own wants to know what she can pay.
public sealed class EnergyBadge : Component
{
    [Layout] readonly Text number = null!;

    protected override void OnCreated() =>
        WatchNowAndThen(() => Context.GameData?.LogicCore is { Simulator: not null } core ? core.RemainCost : 0, left => number.Value = $"{left}");
}
