namespace Quorvin.Engine;

static class Levels
{
    const float Bend = 0.8f;

    /// Adds samples to a mix, at a volume that changes evenly.
    public static void Add(ReadOnlySpan<float> stereo, Span<float> mix, float from, float to)
    {
        float step = (to - from) / (mix.Length / 2);
        for (int i = 0; i + 1 < stereo.Length; i += 2, from += step)
        {
            mix[i] += stereo[i] * from;
            mix[i + 1] += stereo[i + 1] * from;
        }
    }

    /// Softens the peaks of many loud sounds instead of clipping them.
    public static void Limit(Span<float> mix)
    {
        foreach (ref float sample in mix)
        {
            float over = MathF.Abs(sample) - Bend;
            if (over > 0) sample = MathF.CopySign(Bend + (1 - Bend) * MathF.Tanh(over / (1 - Bend)), sample);
        }
    }
}
