/*
 * Adds a glow in three steps: one shader extracts the bright parts, a blur spreads them, and a
 * second shader adds them to the unblurred picture. The shaders are static, so Show sets their
 * inputs each time.
 */
namespace Quorvin.Engine;

/// Light that spreads from the bright parts of the picture.
public sealed class Bloom : Effect
{
    /// <summary>
    /// With a threshold of 0.6, a brightness of 0.8 is halfway and keeps half its light.
    /// </summary>
    static readonly Shader Light = new("""
        uniform half strength, threshold;
        half4 main(float2 at) {
            half4 color = seen.eval(at);
            half light = smoothstep(threshold, 1, dot(color.rgb, half3(0.299, 0.587, 0.114)));
            return half4(color.rgb * light * strength, 0);
        }
        """);

    static readonly Shader Sum = new("""
        uniform shader light;
        half4 main(float2 at) { return min(seen.eval(at) + light.eval(at), 1); }
        """);

    [Layout] public float Strength { get; set => Set(ref field, value); } = 1;

    /// How far the light spreads, in pixels.
    [Layout] public float Size { get; set => Set(ref field, value); } = 14;

    /// Only areas brighter than this shine; 1 is white.
    [Layout] public float Threshold { get; set => Set(ref field, value); } = 0.6f;

    protected internal override bool Changes => Strength > 0;
    protected internal override float Reach => Size * 2;

    protected internal override EffectPicture Show(EffectPicture seen)
    {
        Light.Values["strength"] = Strength;
        Light.Values["threshold"] = Threshold;
        // Both shaders read this picture, so finishing its pixels first avoids repeating the
        // earlier steps.
        seen = seen.Finish();
        Sum.Shaders["light"] = Light.Over(seen).Blurred(Size).Picture;
        return Sum.Over(seen);
    }
}
