/*
 * Serves a recording's decoded samples as stereo frames, starting over at its first frame when a
 * copy runs past the end.
 */
namespace Quorvin.Engine;

/// Plays a sound that is held in memory.
sealed class ClipSource(Recording recording) : SoundSource
{
    protected override int Length => recording.Frames;
    public override bool Ready => recording.Samples != null;
    public override void Decode() => recording.Decode();

    protected override int Copy(long from, Span<float> stereo)
    {
        var samples = recording.Samples.AsSpan();
        // With 100 frames and from = 250, the copy starts at frame 50, sample 100.
        for (int done = 0, at = (int)(from % Length) * 2; done < stereo.Length; at = 0)
        {
            var part = samples.Slice(at, Math.Min(stereo.Length - done, samples.Length - at));
            Recording.Unpack(part, stereo[done..]);
            done += part.Length;
        }
        return stereo.Length / 2;
    }
}
