using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quorvin.Engine;

public static class Pixels
{
    const int Bands = 8;

    /// Draws an image of its own, on any thread. Its pixels lie in managed memory: the collector does not see
    /// what Skia allocates and would let it grow.
    public static SKImage Paint(int width, int height, Action<SKCanvas> paint) => Fill(new(width, height), (info, start) =>
    {
        using var surface = SKSurface.Create(info, start, info.RowBytes);
        paint(surface.Canvas);
    });

    /// The same on all cores. What is to be drawn is asked for once, on this thread.
    public static SKImage PaintInBands(int width, int height, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(new(0, 0, width, height), useRTree: true));
        using var picture = recorder.EndRecording();
        return Fill(new(width, height, SKColorType.Rgba8888), (info, start) => Parallel.For(0, Bands, band =>
        {
            int top = height * band / Bands, rows = height * (band + 1) / Bands - top;
            if (rows == 0) return;
            using var surface = SKSurface.Create(info.WithSize(width, rows), start + top * info.RowBytes, info.RowBytes);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(picture);
        }));
    }

    static unsafe SKImage Fill(SKImageInfo info, Action<SKImageInfo, nint> fill)
    {
        var pixels = GC.AllocateArray<byte>(info.BytesSize, pinned: true);
        nint start = (nint)Unsafe.AsPointer(ref pixels[0]);
        fill(info, start);
        using var pixmap = new SKPixmap(info, start, info.RowBytes);
        return SKImage.FromPixels(pixmap, (_, kept) => GC.KeepAlive(kept), pixels);
    }
}
