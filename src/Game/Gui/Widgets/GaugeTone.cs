namespace Quorvin.GUI;

/// Turns the bar of the gauge beside it red when little is left.
public sealed class GaugeTone : Component
{
    [Layout] readonly Shape bar = null!;
    [Layout] readonly float low = 0.2f;

    protected override void OnCreated()
    {
        var (gauge, usual, red) = (Get<Gauge>()!, bar.Fill, Fill.Parse("gradient.lowGauge"));
        Watch(() => gauge.Value <= low, isLow => bar.Fill = isLow ? red : usual);
    }
}
