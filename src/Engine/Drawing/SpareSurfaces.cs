using System.Collections.Concurrent;
using SkiaSharp;

namespace Quorvin.Engine;

/// Empty surfaces for new sheets. Those of removed sheets are reused, because fresh memory costs more than drawing on it.
/// <param name="ahead">Whether a worker may create the next surfaces in advance, which is possible if they are only
/// memory.</param>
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
            surface.Canvas.Clear();     // the system only provides the memory when it is written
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
