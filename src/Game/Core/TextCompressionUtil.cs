using System.IO.Compression;
using System.Text;

namespace Quorvin;

/// Texts as UTF-16 in a bare Deflate stream.
public static class TextCompressionUtil
{
    public static byte[] Compress(string input)
    {
        var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal)) deflate.Write(Encoding.Unicode.GetBytes(input));
        return packed.ToArray();
    }

    /// Throws when the bytes are no such text.
    public static string Decompress(byte[] input)
    {
        using var deflate = new DeflateStream(new MemoryStream(input), CompressionMode.Decompress);
        var text = new MemoryStream();
        deflate.CopyTo(text);
        return Encoding.Unicode.GetString(text.GetBuffer(), 0, (int)text.Length);
    }
}
