namespace Quorvin.Engine;

/// Writes files so that a kill or a full disk leaves the old one, never a part of the new.
public static class WholeFile
{
    /// How files end that are still being written.
    public const string Beside = ".new";

    // What Unix and Windows say.
    const int NoSpaceLeft = 28, DiskFull = unchecked((int)0x80070070);

    /// <param name="former">Where the old file goes, if it is to be kept.</param>
    public static void Write(string path, ReadOnlySpan<byte> bytes, string? former = null)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Two writers may be at work on the same file.
        string beside = $"{path}.{Guid.NewGuid():n}{Beside}";
        try
        {
            File.WriteAllBytes(beside, bytes);
            if (former != null && File.Exists(path)) File.Move(path, former, true);
            File.Move(beside, path, true);
        }
        catch
        {
            File.Delete(beside);
            throw;
        }
    }

    public static bool IsDiskFull(IOException e) => e.HResult is NoSpaceLeft or DiskFull;
}
