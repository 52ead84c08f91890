namespace Quorvin.Dirarorev;

/// Changes the picture of its camera. Only one effect, or a pair that belongs together, is active at a time.
public sealed class ImageEffects : Component
{
    Effect[] All => [Tint, Blur, Bloom];
    Tint Tint => Get<Tint>()!;
    Blur Blur => Get<Blur>()!;
    Bloom Bloom => Get<Bloom>()!;

    public void Clear()
    {
        foreach (var effect in All) effect.Enabled = false;
    }

    /// Takes the names in <see cref="CommonDef"/>; any other changes nothing.
    public void Set(string name, bool on, float blur, float bloom)
    {
        Tone? tone = name switch
        {
            CommonDef.ImageEffectBlue => Tone.Blue,
            CommonDef.ImageEffectGrayScale => Tone.Gray,
            CommonDef.ImageEffectGreen => Tone.Green,
            CommonDef.ImageEffectInvert => Tone.Invert,
            CommonDef.ImageEffectRed => Tone.Red,
            CommonDef.ImageEffectSepia or CommonDef.ImageEffectSepiaBlurBloom => Tone.Sepia,
            _ => null,
        };
        if (tone is { } color) (Tint.Tone, Tint.Enabled) = (color, on);
        if (name is not (CommonDef.ImageEffectBlurBloom or CommonDef.ImageEffectSepiaBlurBloom)) return;
        (Blur.Amount, Blur.Enabled) = (blur, on);
        (Bloom.Strength, Bloom.Enabled) = (bloom, on);
    }
}
