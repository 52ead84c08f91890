namespace Quorvin.GUI;

/// Turns the bar of the gauge beside it red when little is left.
public sealed class GaugeTone : Component
{
    const float Low = 0.2f;

    [Layout] readonly Shape bar = null!;

    protected override void OnCreated()
    {
        var (gauge, usual, red) = (Get<Gauge>()!, bar.Fill, Fill.Parse("gradient.lowGauge"));
        Watch(() => gauge.Value <= Low, isLow => bar.Fill = isLow ? red : usual);
    }
}
