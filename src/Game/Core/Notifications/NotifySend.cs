using System.Diagnostics;

namespace Quorvin.Manager.Notification;

/// Notifications on Linux desktops.
public sealed class NotifySend(string program) : IDesktopNotifier
{
    readonly List<string> shown = [];

    /// Null when notify-send isn't installed.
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
        else Start(notice)?.Dispose();      // older versions don't support ids and exit with an error
    }

    public void Clear()
    {
        string[] ids;
        lock (shown)
        {
            ids = [.. shown];
            shown.Clear();
        }
        // A notification with the same id replaces the old one, and this one expires at once.
        foreach (string id in ids) Start("--replace-id", id, "--expire-time", "1", " ")?.Dispose();
    }

    Process? Start(params string[] arguments) => Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true });
}
