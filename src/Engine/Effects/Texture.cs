/*
 * Samples a pixmap at eight positions at once, blending the four nearest pixels. At turns
 * positions into pixel indices and shares through Part, fetches the neighbors with Read and leaves
 * the blending to Texels. Only a raw pointer is kept, so the pixels must outlive the texture.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using SkiaSharp;
using Lanes = System.Runtime.Intrinsics.Vector256<float>;

namespace Quorvin.Engine;

/// A picture that shaders on the processor can read. Its border continues infinitely.
sealed unsafe class Texture(SKPixmap pixels, SKPoint corner, float scale)
{
    readonly int* start = (int*)pixels.GetPixels();
    /// <summary>
    /// The last index leaves room for the neighbor at +1, so the picture needs at least two pixels
    /// each way.
    /// </summary>
    readonly int stride = pixels.RowBytes / sizeof(int), lastColumn = pixels.Width - 2, lastRow = pixels.Height - 2;
    /// <summary>
    /// Pixel centers lie at halves: with corner 10 and scale 2, x = 11 gives 22 - 20.5 = 1.5,
    /// halfway between pixels 1 and 2.
    /// </summary>
    readonly float left = corner.X * scale + 0.5f, top = corner.Y * scale + 0.5f;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Texels At(Lanes x, Lanes y)
    {
        var (column, shareX) = Part(x * scale - Vector256.Create(left), lastColumn);
        var (row, shareY) = Part(y * scale - Vector256.Create(top), lastRow);
        var at = row * stride + column;
        return Texels.Between(Read(start, at), Read(start + 1, at), Read(start + stride, at), Read(start + stride + 1, at), shareX, shareY);
    }

    // The pixel before a position, which always has a next one, and the distance to it.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static (Vector256<int> Pixel, Lanes Share) Part(Lanes place, int last)
    {
        var pixel = Vector256.Clamp(Vector256.ConvertToInt32Native(Vector256.Floor(place)), Vector256<int>.Zero, Vector256.Create(last));
        // Beyond the border the share becomes 0 or 1, which repeats the outermost pixel.
        return (pixel, Vector256.ClampNative(place - Vector256.ConvertToSingle(pixel), Lanes.Zero, Lanes.One));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<int> Read(int* from, Vector256<int> at) => Avx2.IsSupported ? Avx2.GatherVector256(from, at, sizeof(int))
        : Vector256.Create(from[at[0]], from[at[1]], from[at[2]], from[at[3]], from[at[4]], from[at[5]], from[at[6]], from[at[7]]);
}
