namespace Quorvin.Scene.Stair;

/// Prevents the player from dragging the map until it is disposed.
public sealed class PreventInputTimeline : IDisposable
{
    TimelineChart? timelineChart;

    public PreventInputTimeline(TimelineChart chart)
    {
        timelineChart = chart;
        chart.PreventInput = true;
    }

    public void Dispose()
    {
        timelineChart?.PreventInput = false;
        timelineChart = null;
    }
}
