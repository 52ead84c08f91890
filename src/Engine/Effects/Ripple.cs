/*
 * Shifts each read of the picture by sums of waves that depend on World.Time, which is why OnFrame
 * calls Changed every time.
 */
namespace Quorvin.Engine;

/// A picture reflected by moving water.
public sealed class Ripple : Effect
{
    static readonly Shader Water = new("""
        uniform float time, waves, strength;
        half4 main(float2 at) {
            float2 wave = at * waves * 6.2832;
            float2 by = float2(sin(wave.y * 1.7 + time * 2.1) + sin((wave.x + wave.y) * 0.6 - time * 1.3),
                               cos(wave.x * 1.1 + time * 1.7) + cos(wave.y * 2.3 + time * 2.6));
            return seen.eval(at + by * strength * 0.5);
        }
        """);

    /// Waves for each pixel.
    [Layout] public float Frequency { get; set => Set(ref field, value); } = 0.01f;

    /// How far the waves move the picture, in pixels.
    [Layout] public float Strength { get; set => Set(ref field, value); } = 10;

    protected internal override bool Changes => Strength > 0;
    /// <summary>
    /// Each axis adds two waves of at most 1 and halves the sum, so a read strays by no more than
    /// Strength along it. Keep this in step with the factors in the shader.
    /// </summary>
    protected internal override float Reach => Strength;
    protected override void OnFrame() => Changed();

    protected internal override EffectPicture Show(EffectPicture seen)
    {
        Water.Values["time"] = (float)World.Time;
        Water.Values["waves"] = Frequency;
        Water.Values["strength"] = Strength;
        return Water.Over(seen);
    }
}
