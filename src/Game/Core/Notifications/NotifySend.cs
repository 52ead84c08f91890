using System.Diagnostics;

namespace Quorvin.Manager.Notification;

/// The notices of Linux desktops.
public sealed class NotifySend(string program) : IDesktopNotifier
{
    readonly List<string> shown = [];

    /// Null where it isn't installed.
    public static NotifySend? Find()
    {
        string[] folders = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator);
        return folders.Select(folder => Path.Combine(folder, "notify-send")).FirstOrDefault(File.Exists) is { } found ? new(found) : null;
    }

    public void Show(string title, string message)
    {
        string[] notice = ["--app-name", "Quorvin", "--", title, message];
        using var process = Start(["--print-id", .. notice]);
        if (process?.StandardOutput.ReadLine() is { } id)
        {
            lock (shown) shown.Add(id);
        }
        else Start(notice)?.Dispose();      // older ones know no numbers and refuse
    }

    public void Clear()
    {
        string[] ids;
        lock (shown)
        {
            ids = [.. shown];
            shown.Clear();
        }
        // A notice with the same number takes the place of the old one, and this one is gone at once.
        foreach (string id in ids) Start("--replace-id", id, "--expire-time", "1", " ")?.Dispose();
    }

    Process? Start(params string[] arguments) => Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true });
}
