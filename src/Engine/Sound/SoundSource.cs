using System.Numerics;

namespace Quorvin.Engine;

/// Provides the samples of a playing sound. One thread decodes, and the mixing thread reads.
abstract class SoundSource
{
    long position;
    Vector2 last, step;

    /// Starts again at its end.
    public bool Loops { get; init; }

    public float Volume { get; init; } = 1;

    /// The frames played so far, including repetitions.
    public long Position => Volatile.Read(ref position);

    /// The frames of one round.
    protected abstract int Length { get; }

    public abstract bool Ready { get; }

    /// Decodes the next part.
    public abstract void Decode();

    /// Copies decoded frames from a position on, without waiting or allocating, and returns their number.
    protected abstract int Copy(long from, Span<float> stereo);

    /// Fills stereo frames and returns their number; fewer than requested means the end. Parts that aren't decoded in time are
    /// played later, after a silence.
    public int Read(Span<float> stereo)
    {
        int frames = Left(stereo.Length / 2), copied = frames == 0 ? 0 : Copy(position, stereo[..(frames * 2)]);
        stereo[(copied * 2)..].Clear();
        if (Loops) Join(stereo[..(copied * 2)]);
        Volatile.Write(ref position, position + copied);
        return frames;
    }

    /// Files are compressed without knowing that they repeat. This leaves a small step between end and start, which sounds like a
    /// tick. So the start begins at the value of the end and gradually returns to its own.
    void Join(Span<float> stereo)
    {
        int start = position == 0 ? -1 : (int)((Length - position % Length) % Length) * 2;
        for (int i = 0; i < stereo.Length; i += 2)
        {
            var now = new Vector2(stereo[i], stereo[i + 1]);
            step = i == start ? last - now : step * 0.98f;
            last = now + step;
            (stereo[i], stereo[i + 1]) = (last.X, last.Y);
        }
    }

    /// Continues without sound output.
    public int Skip(int frames)
    {
        frames = Left(frames);
        Volatile.Write(ref position, position + frames);
        return frames;
    }

    int Left(int frames) => Loops && Length > 0 ? frames : (int)Math.Clamp(Length - position, 0, frames);
}
