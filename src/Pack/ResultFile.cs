namespace Quorvin.Pack;

static class ResultFile
{
    /// A file that stays the same is left alone, so that nothing is made anew from it.
    public static void Write(string file, byte[] bytes)
    {
        if (!File.Exists(file) || !File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes)) File.WriteAllBytes(file, bytes);
    }
}
