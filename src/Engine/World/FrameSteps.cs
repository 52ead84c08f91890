using R3;

namespace Quorvin.Engine;

/// Runs the frame operators of streams. The count increases at the start of a frame, so that a "next frame" requested between two
/// frames comes with the very next one.
sealed class FrameSteps : FrameProvider
{
    List<IFrameRunnerWorkItem> waiting = [], running = [];
    long frame;

    public override long GetFrameCount() => frame;
    public override void Register(IFrameRunnerWorkItem callback) => waiting.Add(callback);
    public void BeginFrame() => frame++;

    public void Run()
    {
        (waiting, running) = (running, waiting);
        foreach (var item in running)
        {
            try { if (item.MoveNext(frame)) waiting.Add(item); }
            catch (Exception e) { World.Current.Report(e); }
        }
        running.Clear();
    }
}
