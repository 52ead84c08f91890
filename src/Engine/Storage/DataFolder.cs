namespace Quorvin.Engine;

/// The folder with all data of the player. Only the player's account can read it.
public static class DataFolder
{
    static string? root;

    /// Tests and trial runs set their own folder before they start.
    public static string Root
    {
        get => root ??= Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Quorvin");
        set => root = Path.GetFullPath(value);
    }

    /// The full path of a file or folder in it. This also creates the data folder, unless it isn't writable. Then the game still
    /// starts and tells the player.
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

    /// For trial runs. Files that are still open may remain.
    public static void Delete()
    {
        try { Directory.Delete(Root, true); }
        catch (IOException e) { Log.Warning($"{Root}: {e.Message}"); }
    }
}
