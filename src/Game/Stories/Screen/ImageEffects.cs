namespace Quorvin.Dirarorev;

/// Changes what its camera shows. Only one effect, or a pair that belongs together, is on at a time.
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

    /// By the names of <see cref="CommonDef"/>; any other changes nothing.
    public void Set(string name, bool on, float blur, float bloom)
    {
        Tone? tone = name switch
        {
            CommonDef.imageEffectBlue => Tone.Blue,
            CommonDef.imageEffectGrayScale => Tone.Grey,
            CommonDef.imageEffectGreen => Tone.Green,
            CommonDef.imageEffectInvert => Tone.Invert,
            CommonDef.imageEffectRed => Tone.Red,
            CommonDef.imageEffectSepia or CommonDef.imageEffectSepiaBlurBloom => Tone.Sepia,
            _ => null,
        };
        if (tone is { } colour) (Tint.Tone, Tint.Enabled) = (colour, on);
        if (name is not (CommonDef.imageEffectBlurBloom or CommonDef.imageEffectSepiaBlurBloom)) return;
        (Blur.Amount, Blur.Enabled) = (blur, on);
        (Bloom.Strength, Bloom.Enabled) = (bloom, on);
    }
}
