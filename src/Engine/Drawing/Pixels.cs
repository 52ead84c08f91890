using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quorvin.Engine;

public static class Pixels
{
    /// Draws an image of its own, on any thread. Its pixels lie in managed memory: the collector does not see
    /// what Skia allocates and would let it grow.
    public static SKImage Paint(int width, int height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(width, height);
        return Fill(info, NewMemory(info.BytesSize), GC.KeepAlive, start =>
        {
            using var surface = SKSurface.Create(info, start, info.RowBytes);
            paint(surface.Canvas);
        });
    }

    internal static byte[] NewMemory(int size) => GC.AllocateArray<byte>(size, pinned: true);

    internal static unsafe SKImage Fill(SKImageInfo info, byte[] memory, Action<byte[]> release, Action<nint> fill)
    {
        nint start = (nint)Unsafe.AsPointer(ref memory[0]);
        fill(start);
        using var pixmap = new SKPixmap(info, start, info.RowBytes);
        return SKImage.FromPixels(pixmap, (_, _) => release(memory));
    }
}
