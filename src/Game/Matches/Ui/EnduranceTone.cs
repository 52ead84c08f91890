namespace Quorvin.Match.Game.Ui;

/// Gives the gauge beside it the color that matches the pitcher's condition.
public sealed class EnduranceTone : Component
{
    [Layout] readonly Shape bar = null!;

    protected override void OnCreated()
    {
        var gauge = Get<Gauge>()!;
        Watch(() => StatusRealTimeDisplay.FreshnessAt(100 * gauge.Value).Bar, fill => bar.Fill = Fill.Parse(fill));
    }
}
