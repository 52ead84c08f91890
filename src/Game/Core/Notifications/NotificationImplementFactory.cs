namespace Quorvin.Manager.Notification;

public static class NotificationImplementFactory
{
    const string Notifier = "notify-send";

    /// One that does nothing where the desktop has no notifier.
    public static IPlatformNotification GetNotificationImplement()
    {
        string[] folders = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator);
        string? found = folders.Select(folder => Path.Combine(folder, Notifier)).FirstOrDefault(File.Exists);
        return found == null ? new EmptyNotificationImplement() : new DesktopNotificationImplement(found);
    }
}
