using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quorvin.Engine;

public static class Pixels
{
    const int Bands = 8;
    static readonly ConcurrentStack<byte[]> spare = new();

    /// Draws an image of its own, on any thread. Its pixels lie in managed memory: the collector does not see
    /// what Skia allocates and would let it grow.
    public static SKImage Paint(int width, int height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(width, height);
        return Fill(info, NewMemory(info), GC.KeepAlive, start =>
        {
            using var surface = SKSurface.Create(info, start, info.RowBytes);
            paint(surface.Canvas);
        });
    }

    /// The same for what was recorded before, on this thread.
    public static SKImage Develop(SKPicture picture, SKSizeI size) => Paint(size.Width, size.Height, canvas => canvas.DrawPicture(picture));

    /// On all cores, for pictures made anew in every frame: they share their memory.
    public static SKImage DevelopInBands(SKPicture picture, SKSizeI size)
    {
        var (width, height) = (size.Width, size.Height);
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888);
        if (!spare.TryPop(out var memory) || memory.Length < info.BytesSize) memory = NewMemory(info);
        return Fill(info, memory, spare.Push, start => Parallel.For(0, Bands, band =>
        {
            int top = height * band / Bands, rows = height * (band + 1) / Bands - top;
            if (rows == 0) return;
            using var surface = SKSurface.Create(info.WithSize(width, rows), start + top * info.RowBytes, info.RowBytes);
            surface.Canvas.Clear();
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(picture);
        }));
    }

    static byte[] NewMemory(SKImageInfo info) => GC.AllocateArray<byte>(info.BytesSize, pinned: true);

    static unsafe SKImage Fill(SKImageInfo info, byte[] memory, Action<byte[]> release, Action<nint> fill)
    {
        nint start = (nint)Unsafe.AsPointer(ref memory[0]);
        fill(start);
        using var pixmap = new SKPixmap(info, start, info.RowBytes);
        return SKImage.FromPixels(pixmap, (_, _) => release(memory));
    }
}
