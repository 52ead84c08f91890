using System.Text;

namespace Quorvin.Pack;

static class ResultFile
{
    /// A file with the same content isn't written, so that nothing is rebuilt from it. A running game reads either the old or the
    /// new file, never a part.
    public static void Write(string file, byte[] bytes)
    {
        if (!File.Exists(file) || !File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes)) WholeFile.Write(file, bytes);
    }

    public static void Write(string file, string text) => Write(file, Encoding.UTF8.GetBytes(text));
}
