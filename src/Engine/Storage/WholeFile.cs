namespace Quorvin.Engine;

/// Writes files so that after a crash or with a full disk, the old file remains, and never a part of the new one.
public static class WholeFile
{
    const string Unfinished = ".part";

    // The error codes of Unix and Windows.
    const int NoSpaceLeft = 28, DiskFull = unchecked((int)0x80070070);

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Two writers may be working on the same file. Each always uses the same name, so that an error is only reported once.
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

    /// Deletes unfinished files from before the program was killed.
    public static void DeleteUnfinished(string folder)
    {
        foreach (string file in Directory.EnumerateFiles(folder, $"*{Unfinished}", SearchOption.AllDirectories)) File.Delete(file);
    }

    public static bool IsDiskFull(IOException e) => e.HResult is NoSpaceLeft or DiskFull;
}
