namespace Quorvin.Engine;

/// A short sound, decoded as a whole at its first use.
sealed class Recording(int frames, Func<float[]> decode)
{
    readonly Lazy<float[]> samples = new(decode);

    public int Frames => frames;

    /// In stereo; null until it is decoded.
    public float[]? Samples => samples.IsValueCreated ? samples.Value : null;

    public float[] Decode() => samples.Value;
}
