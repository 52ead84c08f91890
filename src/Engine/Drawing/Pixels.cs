using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quorvin.Engine;

public static class Pixels
{
    /// Draws an image of its own, on any thread. Its pixels lie in managed memory: the collector does not see
    /// what Skia allocates and would let it grow.
    public static unsafe SKImage Paint(int width, int height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(width, height);
        var pixels = GC.AllocateArray<byte>(info.BytesSize, pinned: true);
        nint start = (nint)Unsafe.AsPointer(ref pixels[0]);
        using (var surface = SKSurface.Create(info, start, info.RowBytes)) paint(surface.Canvas);
        using var pixmap = new SKPixmap(info, start, info.RowBytes);
        return SKImage.FromPixels(pixmap, (_, kept) => GC.KeepAlive(kept), pixels);
    }
}
