using SkiaSharp;

namespace Quorvin.Engine;

/// Colours the picture in shades of one colour, or turns its colours round.
public sealed class Tint : Effect
{
    [Layout] public Tone Tone { get; set => Set(ref field, value); }
    [Layout] public float Amount { get; set => Set(ref field, value); } = 1;

    protected internal override bool Changes => Amount > 0;

    protected internal override SKShader Show(Seen seen)
    {
        using var filter = SKColorFilter.CreateColorMatrix(Matrix());
        return seen.Picture.WithColorFilter(filter);
    }

    // Each row makes one channel out of red, green, blue, alpha and a constant.
    float[] Matrix()
    {
        var (dark, light) = Tone switch
        {
            Tone.Sepia => (new SKPoint3(0.16f, 0.09f, 0.04f), new SKPoint3(1, 0.93f, 0.78f)),
            Tone.Red => (new(0.15f, 0, 0), new(1, 0.62f, 0.55f)),
            Tone.Green => (new(0, 0.12f, 0.05f), new(0.72f, 1, 0.7f)),
            Tone.Blue => (new(0.02f, 0.05f, 0.2f), new(0.68f, 0.84f, 1)),
            _ => (new SKPoint3(0, 0, 0), new SKPoint3(1, 1, 1)),
        };
        var matrix = new float[20];
        foreach (var (row, from, to) in new[] { (0, dark.X, light.X), (1, dark.Y, light.Y), (2, dark.Z, light.Z) })
        {
            float[] toned = Tone == Tone.Invert ? [row == 0 ? -1 : 0, row == 1 ? -1 : 0, row == 2 ? -1 : 0, 0, 1]
                : [0.299f * (to - from), 0.587f * (to - from), 0.114f * (to - from), 0, from];
            for (int i = 0; i < 5; i++) matrix[row * 5 + i] = float.Lerp(i == row ? 1 : 0, toned[i], Amount);
        }
        matrix[18] = 1;
        return matrix;
    }
}
