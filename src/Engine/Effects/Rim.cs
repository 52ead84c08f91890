/*
 * Tints a figure where the picture becomes transparent towards the light. The shader averages the
 * alpha of three points in that direction: 1, 0 and 0 give a cover of 1/3, so 2/3 of Colour's
 * alpha is mixed in. The figure's own alpha stays.
 */
using SkiaSharp;

namespace Quorvin.Engine;

/// Light on the edges of a figure that face its source.
public sealed class Rim : Effect
{
    static readonly Shader Light = new("""
        uniform float2 light;
        uniform half4 colour;
        half4 main(float2 at) {
            half4 own = seen.eval(at);
            half cover = (seen.eval(at + light * 0.4).a + seen.eval(at + light * 0.7).a + seen.eval(at + light).a) / 3;
            half lit = (1 - cover) * colour.a;
            return half4(mix(own.rgb, colour.rgb * own.a, lit), own.a);
        }
        """);

    [Layout] public SKColor Colour { get; set => Set(ref field, value); } = new(255, 236, 180);
    [Layout] public float Width { get; set => Set(ref field, value); } = 7;

    /// Where the light comes from, in degrees; 0 is right, 90 above.
    [Layout] public float Angle { get; set => Set(ref field, value); } = 50;

    protected internal override bool Changes => Width > 0 && Colour.Alpha > 0;

    protected internal override Seen Show(Seen seen)
    {
        var (sin, cos) = MathF.SinCos(Angle * MathF.PI / 180);
        // The sine is negated because Y grows downward: 90 degrees and a Width of 7 give 0, -7.
        Light.Values["light"] = new SKPoint(cos * Width, -sin * Width);
        Light.Values["colour"] = (SKColorF)Colour;
        return Light.Over(seen);
    }
}
