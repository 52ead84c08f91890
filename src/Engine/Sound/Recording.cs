namespace Quorvin.Engine;

/// A short sound, decoded completely at its first use.
sealed class Recording(int frames, Func<short[]> decode)
{
    const float Loudest = short.MaxValue;

    readonly Lazy<short[]> samples = new(decode);

    public int Frames => frames;

    /// In stereo; null until it is decoded.
    public short[]? Samples => samples.IsValueCreated ? samples.Value : null;

    public short[] Decode() => samples.Value;

    /// Halves the size without an audible difference.
    public static short[] Pack(ReadOnlySpan<float> samples)
    {
        var packed = new short[samples.Length];
        for (int i = 0; i < packed.Length; i++) packed[i] = Pack(samples[i]);
        return packed;
    }

    public static short Pack(float sample) => (short)(Math.Clamp(sample, -1, 1) * Loudest);

    public static void Unpack(ReadOnlySpan<short> packed, Span<float> samples)
    {
        for (int i = 0; i < packed.Length; i++) samples[i] = packed[i] / Loudest;
    }
}
