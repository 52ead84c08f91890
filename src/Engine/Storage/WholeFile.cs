namespace Quorvin.Engine;

/// Writes files so that a kill or a full disk leaves the old one, never a part of the new.
public static class WholeFile
{
    const string Unfinished = ".part";

    // What Unix and Windows say.
    const int NoSpaceLeft = 28, DiskFull = unchecked((int)0x80070070);

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Two writers may be at work on the same file. The same one always uses the same name, so that its trouble is told once.
        string beside = $"{path}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}{Unfinished}";
        try
        {
            File.WriteAllBytes(beside, bytes);
            File.Move(beside, path, true);
        }
        catch
        {
            File.Delete(beside);
            throw;
        }
    }

    /// What was being written when the program was killed.
    public static void DeleteUnfinished(string folder)
    {
        foreach (string file in Directory.EnumerateFiles(folder, $"*{Unfinished}", SearchOption.AllDirectories)) File.Delete(file);
    }

    public static bool IsDiskFull(IOException e) => e.HResult is NoSpaceLeft or DiskFull;
}
