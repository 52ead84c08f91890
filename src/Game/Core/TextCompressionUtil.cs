using System.IO.Compression;
using System.Text;

namespace Quorvin;

/// Compresses texts as UTF-16 in a raw Deflate stream.
public static class TextCompressionUtil
{
    public static byte[] Compress(string input)
    {
        var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal)) deflate.Write(Encoding.Unicode.GetBytes(input));
        return packed.ToArray();
    }

    /// Throws when the bytes are not a compressed text.
    public static string Decompress(byte[] input)
    {
        using var deflate = new DeflateStream(new MemoryStream(input), CompressionMode.Decompress);
        var text = new MemoryStream();
        deflate.CopyTo(text);
        return Encoding.Unicode.GetString(text.GetBuffer(), 0, (int)text.Length);
    }
}
