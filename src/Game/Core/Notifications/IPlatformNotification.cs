namespace Quorvin.Manager.Notification;

/// The reminders of the desktop or device.
public interface IPlatformNotification
{
    void Init();

    /// Also removes visible ones.
    void CancelAllScheduledNotifications();

    void SetNotification(NotificationChannel channelId, string message, int scheduleSecond);
    void SetNotification(NotificationChannel channelId, string title, string message, int scheduleSecond);
}
