using System.Collections.Concurrent;
using SkiaSharp;

namespace Quorvin.Engine;

/// Empty surfaces for new sheets. Fresh memory costs more than what is drawn on it, so those of sheets that have gone wait here.
/// <param name="ahead">They are nothing but memory: a worker can make the next ones before somebody needs them.</param>
sealed class SpareSurfaces(Func<SKSurface> newSurface, bool ahead) : IDisposable
{
    const int Ready = 2, Most = 3;

    readonly ConcurrentQueue<SKSurface> waiting = [];
    Task making = Task.CompletedTask;

    public SKSurface Take()
    {
        if (!waiting.TryDequeue(out var surface)) surface = newSurface();
        surface.Canvas.Clear();
        if (ahead && waiting.Count < Ready && making.IsCompleted) making = Task.Run(Make);
        return surface;
    }

    void Make()
    {
        while (waiting.Count < Ready)
        {
            var surface = newSurface();
            surface.Canvas.Clear();     // only now the system really gives the memory
            waiting.Enqueue(surface);
        }
    }

    public void Keep(SKSurface surface)
    {
        if (waiting.Count < Most) waiting.Enqueue(surface);
        else surface.Dispose();
    }

    public void Dispose()
    {
        Task.WaitAny(making);
        foreach (var surface in waiting) surface.Dispose();
    }
}
