namespace Quorvin.Match.Game.Play;

/// What stands beside the pitcher.
public sealed class LittleCharacterMark : Component
{
    [Layout] readonly Gauge gauge = null!;

    public void SetActiveStaminaGauge(bool isActive) => gauge.Object.Active = isActive;

    /// <param name="remainRate">From 0 to 1.</param>
    public void SetGauge(float remainRate) => gauge.FillTo(remainRate);
}
