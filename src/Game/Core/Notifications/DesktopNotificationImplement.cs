using System.Diagnostics;

namespace Quorvin.Manager.Notification;

/// Shows reminders through the desktop's own notifier, while this program runs.
public sealed class DesktopNotificationImplement(string notifier) : IPlatformNotification
{
    readonly List<ITimer> scheduled = [];
    readonly List<string> shown = [];

    public void Init() { }

    public void SetNotification(NotificationChannel channelId, string message, int scheduleSecond) =>
        SetNotification(channelId, "Quorvin", message, scheduleSecond);

    public void SetNotification(NotificationChannel channelId, string title, string message, int scheduleSecond) =>
        scheduled.Add(TimeManager.Clock.CreateTimer(_ => Show(title, message), null, TimeSpan.FromSeconds(scheduleSecond), Timeout.InfiniteTimeSpan));

    public void CancelAllScheduledNotifications()
    {
        foreach (var timer in scheduled) timer.Dispose();
        scheduled.Clear();
        string[] ids;
        lock (shown)
        {
            ids = [.. shown];
            shown.Clear();
        }
        // A notice with the same number takes the place of the old one, and this one is gone at once.
        foreach (string id in ids) Start("--replace-id", id, "--expire-time", "1", " ")?.Dispose();
    }

    void Show(string title, string message)
    {
        using var process = Start("--print-id", "--app-name", "Quorvin", "--", title, message);
        if (process?.StandardOutput.ReadLine() is not { } id) return;
        lock (shown) shown.Add(id);
    }

    // Each text is an argument of its own, so that none of them can be taken for a command.
    Process? Start(params string[] arguments)
    {
        try { return Process.Start(new ProcessStartInfo(notifier, arguments) { RedirectStandardOutput = true }); }
        catch (Exception e)
        {
            Log.Error($"The desktop can't show a notice: {e.Message}");
            return null;
        }
    }
}
