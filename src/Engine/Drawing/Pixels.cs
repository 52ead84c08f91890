using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quorvin.Engine;

public static unsafe partial class Pixels
{
    const int Large = 1 << 16, ReadWrite = 3, PrivateAnonymous = 0x22;

    /// Draws an image of its own, on any thread.
    public static SKImage Paint(int width, int height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(width, height);
        nint memory = Allocate(info.BytesSize);
        try
        {
            using (var surface = SKSurface.Create(info, memory, info.RowBytes)) paint(surface.Canvas);
            using var pixmap = new SKPixmap(info, memory, info.RowBytes);
            var image = SKImage.FromPixels(pixmap, (start, _) =>
            {
                Free(start, info.BytesSize);
                GC.RemoveMemoryPressure(info.BytesSize);
            });
            GC.AddMemoryPressure(info.BytesSize);       // it is the collector that finds the images nobody holds any more
            return image;
        }
        catch
        {
            Free(memory, info.BytesSize);
            throw;
        }
    }

    internal static SKSurface NewSurface(SKImageInfo info) =>
        SKSurface.Create(info, Allocate(info.BytesSize), info.RowBytes, (start, _) => Free(start, info.BytesSize), null);

    /// Empty pixels. They lie outside the managed memory, where those that have gone would leave holes.
    internal static nint Allocate(int bytes)
    {
        if (!TakesPages(bytes)) return (nint)NativeMemory.AllocZeroed((nuint)bytes);
        nint pages = MapPages(0, bytes, ReadWrite, PrivateAnonymous, -1, 0);
        return pages != -1 ? pages : throw new OutOfMemoryException();
    }

    internal static void Free(nint memory, int bytes)
    {
        if (TakesPages(bytes)) UnmapPages(memory, bytes);
        else NativeMemory.Free((void*)memory);
    }

    /// Gives the memory of empty rows back to the system, which has to find some again for whoever draws there.
    /// <returns>Whether there was any to give.</returns>
    internal static bool GiveBack(SKPixmap pixels, int top, int bottom)
    {
        const int NotNeeded = 4;
        nint page = Environment.SystemPageSize, from = pixels.GetPixels() + top * pixels.RowBytes, to = pixels.GetPixels() + bottom * pixels.RowBytes;
        from = (from + page - 1) / page * page;
        to = to / page * page;
        return to > from && TakesPages(pixels.BytesSize) && Advise(from, to - from, NotNeeded) == 0;
    }

    // Linux would keep most of what is freed. Other systems take large pieces back by themselves.
    static bool TakesPages(int bytes) => bytes >= Large && OperatingSystem.IsLinux();

    [LibraryImport("libc", EntryPoint = "mmap")]
    private static partial nint MapPages(nint at, nint bytes, int access, int kind, int file, nint offset);

    [LibraryImport("libc", EntryPoint = "munmap")]
    private static partial int UnmapPages(nint at, nint bytes);

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nint at, nint bytes, int use);
}
