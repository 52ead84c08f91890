namespace Quorvin.Manager.Notification;

public static class NotificationImplementFactory
{
    /// One that does nothing where the desktop has no notices.
    public static IPlatformNotification GetNotificationImplement()
    {
        IDesktopNotifier? notifier = OperatingSystem.IsWindows() ? new WindowsNotifier() : OperatingSystem.IsMacOS() ? new MacNotifier() : NotifySend.Find();
        return notifier == null ? new EmptyNotificationImplement() : new DesktopNotificationImplement(notifier);
    }
}
