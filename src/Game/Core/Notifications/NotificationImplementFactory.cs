namespace Quorvin.Manager.Notification;

public static class NotificationImplementFactory
{
    /// Returns an implementation that does nothing where the desktop has no notifications.
    public static IPlatformNotification GetNotificationImplement()
    {
        IDesktopNotifier? notifier = OperatingSystem.IsWindows() ? new WindowsNotifier() : OperatingSystem.IsMacOS() ? new MacNotifier() : NotifySend.Find();
        return notifier == null ? new EmptyNotificationImplement() : new DesktopNotificationImplement(notifier);
    }
}
