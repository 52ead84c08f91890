using System.Buffers.Binary;
using NVorbis;

namespace Quorvin.Engine;

static class Ogg
{
    /// The length in frames, without decoding: the last page counts them.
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
        // The rate of the mix, so that nothing is converted while it plays.
        if (reader.SampleRate == Mixer.Rate) return reader;
        throw new InvalidDataException($"sounds need {Mixer.Rate} samples a second, not {reader.SampleRate}");
    }

    public static Recording Load(byte[] file) => new(Frames(file), () => Decode(file));

    /// The whole file in stereo.
    static short[] Decode(byte[] file)
    {
        using var reader = Open(file);
        int frames = Frames(file), channels = reader.Channels;
        var samples = new float[frames * channels];
        for (int at = 0, read = 1; read > 0; at += read) read = reader.ReadSamples(samples.AsSpan(at));
        var packed = Recording.Pack(samples);
        if (channels == 2) return packed;
        var stereo = new short[frames * 2];
        for (int i = 0; i < stereo.Length; i++) stereo[i] = packed[i / 2 * channels];
        return stereo;
    }
}
