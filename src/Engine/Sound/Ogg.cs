using System.Buffers.Binary;
using NVorbis;

namespace Quorvin.Engine;

static class Ogg
{
    const int PieceFrames = 1 << 11;

    /// The length in frames, without decoding: the last page contains it.
    static int Frames(ReadOnlySpan<byte> file)
    {
        int last = file.LastIndexOf("OggS"u8);
        if (last < 0 || last + 14 > file.Length) throw new InvalidDataException("this is no ogg file");
        int frames = (int)BinaryPrimitives.ReadInt64LittleEndian(file[(last + 6)..]);
        return frames > 0 ? frames : throw new InvalidDataException("this ogg file has no length");
    }

    public static VorbisReader Open(byte[] file)
    {
        var reader = new VorbisReader(new MemoryStream(file));
        // All files have the rate of the mix, so that nothing is converted while playing.
        if (reader.SampleRate == Mixer.Rate) return reader;
        throw new InvalidDataException($"sounds need {Mixer.Rate} samples a second, not {reader.SampleRate}");
    }

    public static Recording Load(byte[] file) => new(Frames(file), () => Decode(file));

    /// The whole file in stereo. It is decoded in pieces, because a single large buffer would leave holes in the memory.
    static short[] Decode(byte[] file)
    {
        using var reader = Open(file);
        int channels = reader.Channels, right = channels == 2 ? 1 : 0;
        var stereo = new short[Frames(file) * 2];
        var piece = new float[PieceFrames * channels];
        for (int at = 0, read; at < stereo.Length && (read = reader.ReadSamples(piece)) > 0;)
            for (int i = 0; i < read && at < stereo.Length; i += channels)
            {
                stereo[at++] = Recording.Pack(piece[i]);
                stereo[at++] = Recording.Pack(piece[i + right]);
            }
        return stereo;
    }
}
