/*
 * Recolors each pixel with a linear mix of its channels plus a share of its alpha. Show picks the
 * end colors of the tone, blends each channel's weights with the unchanged ones by Amount, and
 * runs the Colors shader. All tints share that shader, so every value is set on each call.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Colors the picture in shades of one color, or inverts its colors.
public sealed class Tint : Effect
{
    /// <summary>
    /// The weights add up to 1, so white lands exactly on the light color.
    /// </summary>
    static readonly Vector3 Lightness = new(0.299f, 0.587f, 0.114f);

    static readonly Shader Colors = new("""
        uniform half3 red, green, blue, dark;
        half4 main(float2 at) {
            half4 own = seen.eval(at);
            return half4(red * own.r + green * own.g + blue * own.b + dark * own.a, own.a);
        }
        """);

    [Layout] public Tone Tone { get; set => Set(ref field, value); }
    [Layout] public float Amount { get; set => Set(ref field, value); } = 1;

    protected internal override bool Changes => Amount > 0;

    protected internal override EffectPicture Show(EffectPicture seen)
    {
        var (dark, light) = Tone switch
        {
            Tone.Sepia => (new Vector3(0.16f, 0.09f, 0.04f), new Vector3(1, 0.93f, 0.78f)),
            Tone.Red => (new(0.15f, 0, 0), new(1, 0.62f, 0.55f)),
            Tone.Green => (new(0, 0.12f, 0.05f), new(0.72f, 1, 0.7f)),
            Tone.Blue => (new(0.02f, 0.05f, 0.2f), new(0.68f, 0.84f, 1)),
            Tone.Invert => (Vector3.One, Vector3.Zero),
            _ => (Vector3.Zero, Vector3.One),
        };
        void Mix(string name, Vector3 own, float lightness)
        {
            // Inverting yields alpha minus the channel, which suits colors multiplied by alpha. At
            // Amount 0.5 the weights cancel out and leave an even gray.
            var mixed = Vector3.Lerp(own, Tone == Tone.Invert ? -own : (light - dark) * lightness, Amount);
            Colors.Values[name] = new SKPoint3(mixed.X, mixed.Y, mixed.Z);
        }
        Mix("red", Vector3.UnitX, Lightness.X);
        Mix("green", Vector3.UnitY, Lightness.Y);
        Mix("blue", Vector3.UnitZ, Lightness.Z);
        // Mix reads dark, too, so it may only be scaled after the three calls.
        dark *= Amount;
        Colors.Values["dark"] = new SKPoint3(dark.X, dark.Y, dark.Z);
        return Colors.Over(seen);
    }
}
