/*
 * Draws one SVG at several sizes and wraps the PNG pictures in the two containers, app.ico and
 * app.icns. Each file is a job of its own that depends on the SVG alone; without it there are no
 * jobs. Windows writes a directory of offsets followed by the pictures, while Mac nests
 * length-prefixed parts, both by way of Draw.
 */
using System.Buffers.Binary;
using System.Text;
using SkiaSharp;

namespace Quorvin.Pack;

/// The icon of the program, in the formats of Windows and macOS. Both contain a list of PNG pictures.
sealed class IconPacker(SourceFiles sources, string output)
{
    const string Icon = "ui/app", Source = $"art/{Icon}.svg";

    static readonly int[] WindowsSizes = [16, 24, 32, 48, 256];
    static readonly (string Kind, int Size)[] MacSizes = [("ic07", 128), ("ic08", 256), ("ic09", 512)];

    public IEnumerable<Job> Jobs() => sources.Has(Source) ? [Job("app.ico", Windows), Job("app.icns", Mac)] : [];

    Job Job(string file, Func<byte[]> draw) => new(file, [Source], _ => ResultFile.Write(Path.Combine(output, file), draw())) { Results = [file] };

    static byte[] Windows()
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        // Drawn before anything is written, because the directory needs their lengths.
        byte[][] pictures = [.. WindowsSizes.Select(Draw)];
        writer.Write((ushort)0);
        writer.Write((ushort)1);        // an icon, not a mouse pointer
        writer.Write((ushort)pictures.Length);
        // The first picture follows the header of 6 bytes and an entry of 16 bytes for each
        // picture: with five, it starts at 86.
        int at = 6 + 16 * pictures.Length;
        foreach (var (size, picture) in WindowsSizes.Zip(pictures))
        {
            writer.Write((byte)size);   // 256 is stored as 0.
            writer.Write((byte)size);
            writer.Write((ushort)0);
            writer.Write((ushort)1);
            // Bits per pixel, after the single color plane.
            writer.Write((ushort)32);
            writer.Write(picture.Length);
            writer.Write(at);
            at += picture.Length;
        }
        // The order must be that of the entries, or their offsets would point to the wrong
        // pictures.
        foreach (var picture in pictures) writer.Write(picture);
        return file.ToArray();
    }

    static byte[] Mac()
    {
        // Each picture is a part with its own kind, and together they are the content of the outer
        // part.
        var pictures = MacSizes.SelectMany(entry => Part(entry.Kind, Draw(entry.Size))).ToArray();
        return Part("icns", pictures);
    }

    /// <summary>
    /// A part has 4 bytes of kind, 4 of length and then the content. The length includes these 8
    /// bytes, so 100 bytes of content give 108. The kind must have four ASCII characters, as the
    /// length begins right after it.
    /// </summary>
    static byte[] Part(string kind, byte[] content)
    {
        var part = new byte[8 + content.Length];
        Encoding.ASCII.GetBytes(kind, part);
        BinaryPrimitives.WriteInt32BigEndian(part.AsSpan(4), part.Length);
        content.CopyTo(part, 8);
        return part;
    }

    static byte[] Draw(int size)
    {
        using var png = Picture.Parse(Icon).ImageFor(new(size))!.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
