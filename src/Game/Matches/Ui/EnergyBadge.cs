namespace Quorvin.Match.Game.Ui;

/// The energy that is left while the match runs: who thinks of a call of her own wants to know what she can pay.
public sealed class EnergyBadge : Component
{
    [Layout] readonly Text number = null!;

    int known;

    protected override void OnCreated() => WatchNowAndThen(() => known = Left, left => number.Value = $"{left}");

    /// What an unused order gives back would tell how a play ends that nobody has seen yet.
    int Left => Context.Sequence is { IsAtBatDecided: true } ? known : Context.GameData?.LogicCore is { Simulator: not null } core ? core.RemainCost : 0;
}
