namespace Quorvin.Scene.Stair;

/// Nobody drags the map while this is held.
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
