/*
 * Decodes a Vorbis file piece by piece into a ring of stereo samples. Decode fills it ahead of
 * Position, and Copy hands out what is ready. Both share decoded, which counts frames across all
 * rounds and is published only after their samples are written.
 */
using NVorbis;

namespace Quorvin.Engine;

/// Plays a long piece. It is read and decoded one second ahead.
sealed class StreamSource(Func<byte[]> read, int length) : SoundSource
{
    const int RingFrames = 1 << 16, PieceFrames = 1 << 11;

    readonly float[] ring = new float[RingFrames * 2];
    byte[]? file;
    VorbisReader? reader;
    long decoded;

    protected override int Length => length;
    public override bool Ready => Volatile.Read(ref decoded) > 0;

    public override void Decode()
    {
        while (decoded - Position <= RingFrames - PieceFrames && (Loops || decoded < length)) DecodePiece();
    }

    void DecodePiece()
    {
        int from = (int)(decoded % length);
        // A reader that seeks back keeps old samples, so each round gets a new one.
        if (from == 0) reader = Ogg.Open(file ??= read());
        if (reader!.Channels != 2) throw new InvalidDataException("a long piece needs two channels");
        int at = (int)(decoded % RingFrames);
        // Stops at the end of the music or of the ring, so that each round begins exactly at 0.
        // With a length of 100000, the piece at 98304 has 1696 frames.
        var piece = ring.AsSpan(at * 2, Math.Min(PieceFrames, Math.Min(length - from, RingFrames - at)) * 2);
        for (int done = 0, count; done < piece.Length; done += count)
        {
            count = reader.ReadSamples(piece[done..]);
            if (count > 0) continue;
            // If the file ends before length, silence fills the rest and decoded still advances.
            piece[done..].Clear();
            break;
        }
        Volatile.Write(ref decoded, decoded + piece.Length / 2);
    }

    protected override int Copy(long from, Span<float> stereo)
    {
        int ready = (int)Math.Clamp(Volatile.Read(ref decoded) - from, 0, stereo.Length / 2);
        int at = (int)(from % RingFrames), first = Math.Min(ready, RingFrames - at);
        ring.AsSpan(at * 2, first * 2).CopyTo(stereo);
        ring.AsSpan(0, (ready - first) * 2).CopyTo(stereo[(first * 2)..]);
        return ready;
    }
}
