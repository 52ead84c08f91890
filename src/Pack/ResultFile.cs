using System.Text;

namespace Quorvin.Pack;

static class ResultFile
{
    /// A file that stays the same is left alone, so that nothing is made anew from it. A game that runs meanwhile reads
    /// the old one or the new one, never a part.
    public static void Write(string file, byte[] bytes)
    {
        if (!File.Exists(file) || !File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes)) WholeFile.Write(file, bytes);
    }

    public static void Write(string file, string text) => Write(file, Encoding.UTF8.GetBytes(text));
}
