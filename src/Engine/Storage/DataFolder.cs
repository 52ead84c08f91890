namespace Quorvin.Engine;

/// The folder of everything that belongs to the player. Nobody else may read it.
public static class DataFolder
{
    static string? root;

    /// Tests and trial runs name a folder of their own before they start.
    public static string Root
    {
        get => root ??= Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Quorvin");
        set => root = Path.GetFullPath(value);
    }

    /// The full path of a file or folder in it. The data folder itself exists afterwards, unless nothing can be written
    /// there. Then the game still starts, and tells the player.
    public static string Of(string name)
    {
        try
        {
            if (OperatingSystem.IsWindows()) Directory.CreateDirectory(Root);
            else Directory.CreateDirectory(Root, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.ErrorOnce($"There is no data folder: {e.Message}"); }
        return Path.Combine(Root, name);
    }

    /// For trial runs. What is still open may stay.
    public static void Delete()
    {
        try { Directory.Delete(Root, true); }
        catch (IOException e) { Log.Warning($"{Root}: {e.Message}"); }
    }
}
