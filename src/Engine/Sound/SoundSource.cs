using System.Numerics;

namespace Quorvin.Engine;

/// Where the samples of a playing sound come from. One thread decodes, the mixing thread reads.
abstract class SoundSource
{
    long position;
    Vector2 last, step;

    /// Begins again at its end.
    public bool Loops { get; init; }

    public float Volume { get; init; } = 1;

    /// Frames played so far, all rounds together.
    public long Position => Volatile.Read(ref position);

    /// Frames of one round.
    protected abstract int Length { get; }

    public abstract bool Ready { get; }

    /// Decodes what will be heard next.
    public abstract void Decode();

    /// Copies what is decoded from a position on, without waiting or allocating, and returns the number of frames.
    protected abstract int Copy(long from, Span<float> stereo);

    /// Fills stereo frames and returns how many there are; fewer than asked for is the end. What is not decoded
    /// in time is silent and comes later.
    public int Read(Span<float> stereo)
    {
        int frames = Left(stereo.Length / 2), copied = frames == 0 ? 0 : Copy(position, stereo[..(frames * 2)]);
        stereo[(copied * 2)..].Clear();
        if (Loops) Join(stereo[..(copied * 2)]);
        Volatile.Write(ref position, position + copied);
        return frames;
    }

    /// A file is compressed without knowing that it repeats. That leaves a small step where its end meets its start,
    /// heard as a tick: the start begins where the end left off and finds back to its own course.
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

    /// Goes on while nobody listens.
    public int Skip(int frames)
    {
        frames = Left(frames);
        Volatile.Write(ref position, position + frames);
        return frames;
    }

    int Left(int frames) => Loops && Length > 0 ? frames : (int)Math.Clamp(Length - position, 0, frames);
}
