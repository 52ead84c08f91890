using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quorvin.Engine;

public static unsafe partial class Pixels
{
    const int Large = 1 << 16, ReadWrite = 3, PrivateAnonymous = 0x22;
    const int LeastInBand = 1 << 16, MostBands = 8;

    static readonly ConditionalWeakTable<SKImage, Weight> Weights = [];

    /// Draws an image of its own, on any thread.
    public static SKImage Paint(int width, int height, Action<SKCanvas> paint) => Paint(width, height, paint, bands: 1);

    /// The same on all cores, each with some of the rows. The drawing has to allow several threads at once.
    internal static SKImage PaintTogether(int width, int height, Action<SKCanvas> paint) =>
        Paint(width, height, paint, Math.Clamp(width * height / LeastInBand, 1, MostBands));

    static SKImage Paint(int width, int height, Action<SKCanvas> paint, int bands)
    {
        var info = new SKImageInfo(width, height);
        nint memory = Allocate(info.BytesSize);
        int rows = (height + bands - 1) / bands;
        try
        {
            if (bands == 1) Draw(0);
            else SharedWork.Run(bands, Draw);
            using var pixmap = new SKPixmap(info, memory, info.RowBytes);
            return SKImage.FromPixels(pixmap, Freeing(info.BytesSize));
        }
        catch
        {
            Free(memory, info.BytesSize);
            throw;
        }

        void Draw(int band)
        {
            int top = band * rows;
            using var surface = SKSurface.Create(info.WithSize(width, Math.Min(rows, height - top)), memory + top * info.RowBytes, info.RowBytes);
            // Another picture may have used this memory. Clearing also avoids reading fresh memory before it is written, for
            // which the system would stop all cores at each page.
            surface.Canvas.Clear();
            surface.Canvas.Translate(0, -top);
            paint(surface.Canvas);
        }
    }

    // A separate method, because the image holds this delegate and everything that it captures. The painter might belong to the
    // owner of the image.
    static SKImageRasterReleaseDelegate Freeing(int bytes) => (start, _) => Free(start, bytes);

    /// Tells the garbage collector the real size of an image that nobody disposes. Short-lived images aren't reported, because
    /// the collector would only run more often.
    internal static SKImage Weigh(SKImage image)
    {
        Weights.GetValue(image, static image => new(image.Info.BytesSize64));
        return image;
    }

    /// The reported size. It can still be read while the image is being finalized.
    internal static long? WeightOf(SKImage image) => Weights.TryGetValue(image, out var weight) ? weight.Bytes : null;

    internal static SKSurface NewSurface(SKImageInfo info) =>
        SKSurface.Create(info, Allocate(info.BytesSize), info.RowBytes, (start, _) => Free(start, info.BytesSize), null);

    /// Memory for pixels, not cleared. It is outside the managed heap, where released pictures would leave holes.
    internal static nint Allocate(int bytes)
    {
        if (!TakesPages(bytes)) return (nint)NativeMemory.Alloc((nuint)bytes);
        if (SparePages.Take(Whole(bytes)) is var spare and not 0) return spare;
        nint pages = MapPages(0, Whole(bytes), ReadWrite, PrivateAnonymous, -1, 0);
        return pages != -1 ? pages : throw new OutOfMemoryException();
    }

    internal static void Free(nint memory, int bytes)
    {
        if (TakesPages(bytes)) SparePages.Keep(memory, Whole(bytes));
        else NativeMemory.Free((void*)memory);
    }

    // Rounds up, so that pictures of similar size can reuse the memory.
    static int Whole(int bytes) => (bytes + Large - 1) / Large * Large;

    /// Returns the memory of empty rows to the system. Drawing there again takes longer.
    /// <returns>Whether there was any to return.</returns>
    internal static bool GiveBack(SKPixmap pixels, int top, int bottom)
    {
        const int NotNeeded = 4;
        nint page = Environment.SystemPageSize, from = pixels.GetPixels() + top * pixels.RowBytes, to = pixels.GetPixels() + bottom * pixels.RowBytes;
        from = (from + page - 1) / page * page;
        to = to / page * page;
        return to > from && TakesPages(pixels.BytesSize) && Advise(from, to - from, NotNeeded) == 0;
    }

    // Linux would keep most of the released memory. Other systems reclaim large pieces by themselves.
    static bool TakesPages(int bytes) => bytes >= Large && OperatingSystem.IsLinux();

    [LibraryImport("libc", EntryPoint = "mmap")]
    private static partial nint MapPages(nint at, nint bytes, int access, int kind, int file, nint offset);

    [LibraryImport("libc", EntryPoint = "munmap")]
    internal static partial int UnmapPages(nint at, nint bytes);

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nint at, nint bytes, int use);

    sealed class Weight
    {
        public Weight(long bytes) => GC.AddMemoryPressure(Bytes = bytes);
        ~Weight() => GC.RemoveMemoryPressure(Bytes);

        public long Bytes { get; }
    }
}
