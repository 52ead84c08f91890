/*
 * Keeps one single-shot timer per reminder and shows the notice when it fires, so reminders end
 * with the program. Cancelling disposes the timers, fired or not, and clears visible notices.
 */
namespace Quorvin.Manager.Notification;

/// Shows reminders on the desktop while this program runs.
public sealed class DesktopNotificationImplement(IDesktopNotifier notifier) : IPlatformNotification
{
    readonly List<ITimer> scheduled = [];

    public void Init() { }

    public void SetNotification(NotificationChannel channelId, string message, int scheduleSecond) =>
        SetNotification(channelId, "Quorvin", message, scheduleSecond);

    public void SetNotification(NotificationChannel channelId, string title, string message, int scheduleSecond) =>
        scheduled.Add(TimeManager.Clock.CreateTimer(_ => Try(() => notifier.Show(title, message)), null, TimeSpan.FromSeconds(scheduleSecond),
            Timeout.InfiniteTimeSpan));

    public void CancelAllScheduledNotifications()
    {
        foreach (var timer in scheduled) timer.Dispose();
        scheduled.Clear();
        Try(notifier.Clear);
    }

    /// <summary>
    /// Catches everything, because an exception that escapes a timer callback could end the whole
    /// game over a notice.
    /// </summary>
    static void Try(Action action)
    {
        try { action(); }
        catch (Exception e) { Log.Error($"The desktop can't show a notice: {e.Message}"); }
    }
}
