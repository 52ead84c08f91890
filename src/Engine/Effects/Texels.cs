/*
 * Converts between packed 32-bit pixels and separate color channels, eight pixels at a time.
 * Between blends four neighbors into one color per lane, and ToPixels packs the result again. Both
 * rely on Red for the byte order of the platform; blue takes the opposite place, 16 - Red.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;
using Lanes = System.Runtime.Intrinsics.Vector256<float>;

namespace Quorvin.Engine;

/// The colors of eight pixels, from 0 to 1 and multiplied by their alpha.
readonly record struct Texels(Lanes R, Lanes G, Lanes B, Lanes A)
{
    public const int Count = 8;

    // The position of the red bits in a pixel.
    static readonly int Red = SKImageInfo.PlatformColorType == SKColorType.Bgra8888 ? 16 : 0;

    /// Interpolates between the upper two and the lower two of four neighbors.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Texels Between(Vector256<int> a, Vector256<int> b, Vector256<int> c, Vector256<int> d, Lanes x, Lanes y)
    {
        // Dividing the weights by 255 here also brings the bytes to the range 0 to 1. Only y is
        // scaled before x * y, or lower would be divided twice.
        y *= 1f / 255;
        var (right, lower) = (x * Vector256.Create(1f / 255), x * y);
        var (left, lowerLeft) = (Vector256.Create(1f / 255) - right, y - lower);
        // For x 0.25 and y 0.5 the weights, times 255, are 0.375, 0.125, 0.375 and 0.125, which
        // add up to 1.
        var (upperLeft, upperRight) = (left - lowerLeft, right - lower);
        return new(
            Channel(Red, a, b, c, d, upperLeft, upperRight, lowerLeft, lower),
            Channel(8, a, b, c, d, upperLeft, upperRight, lowerLeft, lower),
            Channel(16 - Red, a, b, c, d, upperLeft, upperRight, lowerLeft, lower),
            Channel(24, a, b, c, d, upperLeft, upperRight, lowerLeft, lower));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Lanes Channel(int bits, Vector256<int> a, Vector256<int> b, Vector256<int> c, Vector256<int> d, Lanes ofA, Lanes ofB, Lanes ofC, Lanes ofD) =>
        Of(bits, a) * ofA + Of(bits, b) * ofB + (Of(bits, c) * ofC + Of(bits, d) * ofD);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Lanes Of(int bits, Vector256<int> pixels) => Vector256.ConvertToSingle(pixels >>> bits & Vector256.Create(255));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector256<int> ToPixels() => Bits(R) << Red | Bits(G) << 8 | Bits(B) << 16 - Red | Bits(A) << 24;

    /// <summary>
    /// Clamping keeps a channel from spilling into its neighbor's bits. Adding 0.5 rounds, as the
    /// conversion cuts off: 0.5 becomes 128, and 1 becomes 255.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<int> Bits(Lanes channel) =>
        Vector256.ConvertToInt32Native(Vector256.ClampNative(channel, Lanes.Zero, Lanes.One) * 255f + Vector256.Create(0.5f));
}
