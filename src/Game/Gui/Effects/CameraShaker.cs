using System.Numerics;

namespace Quorvin.GUI;

/// Shakes everything that the camera beside it shows.
public sealed class CameraShaker : Component
{
    public struct ShakeParameter
    {
        /// Seconds, and pixels.
        public float duration;
        public int strength, vibrato;

        /// The maximum change of direction between two jolts, in degrees.
        public float randomness;
    }

    Tween? shakeTweener;

    public ShakeParameter parameter { get; set; } = new() { duration = 0.3f, strength = 12, vibrato = 10, randomness = 90 };

    Shift Effect => field.Alive() ? field : field = Object.GetOrAdd<Shift>();

    public Vector2 CurrentOffset
    {
        get => Effect.Offset;
        set => Effect.Offset = value;
    }

    public void Shake()
    {
        Skip();
        shakeTweener = Tweens.Shake(Object, () => CurrentOffset, offset => CurrentOffset = offset, new(parameter.strength),
            Math.Max(parameter.duration, float.Epsilon), parameter.vibrato, parameter.randomness);
    }

    public void ShakeWithParam(ShakeParameter param)
    {
        parameter = param;
        Shake();
    }

    public void ShakeWithParam(float duration, int strength, int vibrato, float randomness) =>
        ShakeWithParam(new() { duration = duration, strength = strength, vibrato = vibrato, randomness = randomness });

    /// Ends the shake at the original position.
    public void Skip()
    {
        shakeTweener?.Complete();
        shakeTweener = null;
    }
}
