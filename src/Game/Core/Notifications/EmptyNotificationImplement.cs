/*
 * Serves systems without notices: a request to schedule one only leaves a line in the log, so
 * there is never anything to cancel.
 */
namespace Quorvin.Manager.Notification;

public sealed class EmptyNotificationImplement : IPlatformNotification
{
    public void Init() { }
    public void CancelAllScheduledNotifications() { }
    public void SetNotification(NotificationChannel channelId, string message, int scheduleSecond) => Refuse();
    public void SetNotification(NotificationChannel channelId, string title, string message, int scheduleSecond) => Refuse();

    static void Refuse() => Log.Info("This system shows no notices");
}
