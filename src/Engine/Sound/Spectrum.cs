/*
 * Keeps the latest 4096 samples of a player in a ring and turns them into band amplitudes on
 * request. Hear only stores, so the mixing thread does little, while Read does the transform on
 * its caller's thread. Playback calls Hear before it applies volume and fade, so neither changes
 * the result.
 */
using System.Numerics;

namespace Quorvin.Engine;

/// Analyzes a player and tells how loud each pitch is at the moment.
public sealed class Spectrum
{
    const int Size = 4096;
    const float Lowest = 40, Highest = 16000;

    readonly float[] heard = new float[Size];
    /// <summary>
    /// Overwritten by each Read, so two must not run at once.
    /// </summary>
    readonly Complex[] waves = new Complex[Size];
    int next;

    internal void Hear(ReadOnlySpan<float> stereo)
    {
        int at = next;
        for (int i = 0; i < stereo.Length; i += 2, at = (at + 1) % Size) heard[at] = (stereo[i] + stereo[i + 1]) / 2;
        Volatile.Write(ref next, at);
    }

    /// Fills in the amplitude of each band, from the lowest pitch to the highest.
    public void Read(Span<float> bands)
    {
        int oldest = Volatile.Read(ref next);
        // Oldest sample first, faded to zero at both ends. The factor averages 1, so the scale 2 /
        // Size below yields a sine's amplitude.
        for (int i = 0; i < Size; i++)
            waves[i] = heard[(oldest + i) % Size] * (1 - MathF.Cos(MathF.Tau * i / Size));
        Transform(waves);
        for (int band = 0; band < bands.Length; band++)
        {
            // Low bands can be narrower than one bin: of 64 bands, band 1 starts and ends at bin
            // 4.
            int first = Bin(band, bands.Length), last = Math.Max(first, Bin(band + 1, bands.Length) - 1);
            double peak = 0;
            for (int i = first; i <= last; i++) peak = Math.Max(peak, waves[i].Magnitude);
            bands[band] = (float)peak * 2 / Size;
        }
    }

    static int Bin(int band, int bands) => (int)(Lowest * MathF.Pow(Highest / Lowest, (float)band / bands) * Size / Mixer.Rate);

    /// The fast Fourier transform, in place.
    static void Transform(Complex[] x)
    {
        // Reorders by reversed index bits, as the merging below needs; the length must be a power
        // of two.
        for (int i = 1, j = 0; i < x.Length; i++)
        {
            int bit = x.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (x[i], x[j]) = (x[j], x[i]);
        }
        for (int half = 1; half < x.Length; half *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, -Math.PI / half);
            for (int start = 0; start < x.Length; start += 2 * half)
            {
                var angle = Complex.One;
                for (int i = start; i < start + half; i++, angle *= turn)
                {
                    var odd = x[i + half] * angle;
                    (x[i], x[i + half]) = (x[i] + odd, x[i] - odd);
                }
            }
        }
    }
}
