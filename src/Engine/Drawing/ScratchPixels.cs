using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Reusable memory for pictures that change in every frame. It is divided into bands with their own canvases, so that all cores
/// can draw.
sealed unsafe class ScratchPixels : IDisposable
{
    const int Step = 64, MostBands = 8, LeastPixels = 1 << 14, MostSpare = 24, FewSpare = 6;
    const long MostSpareBytes = 32 << 20;

    static readonly List<ScratchPixels> Spare = [];

    readonly SKImageInfo room;
    readonly nint memory;
    readonly SKSurface[] bands;
    readonly int rows;      // rows in each band
    readonly SKImageRasterReleaseDelegate release;
    SKPixmap? pixels;       // the pixels of the last picture

    ScratchPixels(SKImageInfo room)
    {
        this.room = room;
        release = (_, _) => Return(this);
        memory = Pixels.Allocate(room.BytesSize);
        bands = new SKSurface[Math.Clamp(room.Width * room.Height / LeastPixels, 1, MostBands)];
        rows = (room.Height + bands.Length - 1) / bands.Length;
        for (int i = 0; i < bands.Length; i++)
            bands[i] = SKSurface.Create(room.WithSize(room.Width, Math.Min(rows, room.Height - i * rows)), Row(i * rows), room.RowBytes);
    }

    nint Row(int number) => memory + number * room.RowBytes;

    /// Draws a picture on all cores.
    public static SKImage Paint(int width, int height, Action<SKCanvas> draw)
    {
        var scratch = Take(width, height);
        SharedWork.Run(scratch.bands.Length, i =>
        {
            var canvas = scratch.bands[i].Canvas;
            int before = canvas.Save(), top = i * scratch.rows;
            canvas.ClipRect(new(0, 0, width, height - top));
            canvas.Clear();
            canvas.Translate(0, -top);
            draw(canvas);
            canvas.RestoreToCount(before);
        });
        return scratch.Show(width, height);
    }

    /// Calculates a picture on all cores.
    /// <param name="corner">The position of its upper left pixel.</param>
    /// <param name="scale">Pixels for each unit.</param>
    /// <param name="colors">Returns the colors at eight positions.</param>
    public static SKImage Compute(int width, int height, SKPoint corner, float scale, Func<Vector256<float>, Vector256<float>, Texels> colors)
    {
        var scratch = Take(width, height);
        SharedWork.Run(scratch.bands.Length, i =>
        {
            var columns = Vector256<float>.Indices + Vector256.Create(0.5f);
            for (int row = i * scratch.rows; row < Math.Min(height, (i + 1) * scratch.rows); row++)
            {
                int* pixels = (int*)scratch.Row(row);
                var y = Vector256.Create((row + 0.5f) / scale + corner.Y);
                // The last block of pixels overlaps the one before.
                for (int column = 0; column < width; column += Texels.Count)
                {
                    int first = Math.Min(column, width - Texels.Count);
                    var x = (columns + Vector256.Create((float)first)) / scale + Vector256.Create(corner.X);
                    colors(x, y).ToPixels().Store(pixels + first);
                }
            }
        });
        return scratch.Show(width, height);
    }

    SKImage Show(int width, int height)
    {
        if (pixels == null || pixels.Size != new SKSizeI(width, height))
        {
            pixels?.Dispose();
            pixels = new(room.WithSize(width, height), Row(0), room.RowBytes);
        }
        return SKImage.FromPixels(pixels, release);
    }

    // Sizes are rounded, so that a growing picture can reuse the memory.
    static ScratchPixels Take(int width, int height)
    {
        var room = new SKImageInfo((width + Step - 1) / Step * Step, (height + Step - 1) / Step * Step);
        lock (Spare)
            for (int i = Spare.Count - 1; i >= 0; i--)
                if (Spare[i] is var scratch && scratch.room == room)
                {
                    Spare.RemoveAt(i);
                    return scratch;
                }
        return new(room);
    }

    static void Return(ScratchPixels scratch)
    {
        lock (Spare)
        {
            Spare.Add(scratch);
            while (Spare.Count > MostSpare || Spare.Count > FewSpare && Spare.Sum(kept => kept.room.BytesSize64) > MostSpareBytes)
            {
                Spare[0].Dispose();
                Spare.RemoveAt(0);
            }
        }
    }

    /// Releases the memory that no picture uses.
    public static void Tidy()
    {
        lock (Spare)
        {
            foreach (var scratch in Spare) scratch.Dispose();
            Spare.Clear();
        }
    }

    public void Dispose()
    {
        pixels?.Dispose();
        foreach (var band in bands) band.Dispose();
        Pixels.Free(memory, room.BytesSize);
    }
}
