/*
 * Schedules reminders when the game is paused and cancels them when it resumes. Drills are
 * reserved beforehand by id, while the other reminders are worked out from the player's data at
 * the moment of pausing. Each kind has its own setting, and each delay gets MarginSeconds on top.
 */
using Quorvin.Manager.Notification;

namespace Quorvin.Manager;

/// Reminds the player of the game while its window is minimized.
public sealed class LocalNotifyManager : PersistentSingleton<LocalNotifyManager>
{
    /// Notifies a little late, so that everything is ready when the player comes back.
    const int MarginSeconds = 120;

    /// <summary>
    /// Entries outlast a pause, so a drill is announced again at the next one until it is cancelled
    /// or its id is reserved anew.
    /// </summary>
    readonly Dictionary<int, DrillNotificationPayload> drillNotificationReserve = [];

    readonly record struct DrillNotificationPayload(string Title, string Message, long FinishAt);

    public IPlatformNotification NotificationBind { get; set; } = NotificationImplementFactory.GetNotificationImplement();

    [StartUp(StartUp.AfterFirstScene)]
    static void Init()
    {
        I.NotificationBind.Init();
        // Clears what an earlier run may have left behind.
        I.NotificationBind.CancelAllScheduledNotifications();
    }

    protected override void OnReady() => World.Paused += OnPaused;

    protected override void OnDestroyed() => World.Paused -= OnPaused;

    /// Schedules the notification of a drill for the next time the window is minimized. The first girl who has a line for it says it.
    public void ReserveDrillNotification(int uniqueId, List<int> candidateProfileIds, long finishAtTime)
    {
        // The lookup is lazy and stops at the first profile with a row. Without one, the title is
        // empty and the default message is used, as it is for a row with an empty message.
        var words = candidateProfileIds.Select(Master.DrillCompleteNotification.GetByProfileId).FirstOrDefault(row => row != null);
        string message = words?.message is { Length: > 0 } own ? own : Localize.I.Get("DrillNotificationDefault");
        drillNotificationReserve[uniqueId] = new(words?.title ?? "", message, finishAtTime);
    }

    public void CancelDrillNotification(int uniqueId) => drillNotificationReserve.Remove(uniqueId);

    void OnPaused(bool paused)
    {
        if (!paused)
        {
            NotificationBind.CancelAllScheduledNotifications();
            return;
        }
        // Missing data fails the pattern just as 0 does, so nothing is scheduled when there is
        // nothing to wait for.
        if (SettingManager.PushActNotificationOn && Player.User.Data?.user?.AllRemainingSeconds is > 0 and var untilFull)
            Schedule(NotificationChannel.ActRecoverKey, Localize.I.Get("ActRecoverNotify"), (int)untilFull);
        if (SettingManager.PushParticipationNotificationOn && Player.Participation.Data?.practice is { } practice
            && practice.ReturnAtTime().TotalSeconds is > 0 and var untilBack)
            Schedule(NotificationChannel.ParticipationKey, Localize.I.Get("ParticipationNotify"), (int)untilBack);
        if (SettingManager.PushDrillNotificationOn) AnnounceDrills();
    }

    void AnnounceDrills()
    {
        Player.Drill.RefreshLocalNotify();
        foreach (var drill in drillNotificationReserve.Values)
        {
            // A drill that is already finished counts as 0 seconds and is announced after 120; one
            // with 300 seconds left is announced after 420.
            int seconds = (int)Math.Max(0, drill.FinishAt - TimeManager.ClientTimeStamp);
            // An empty title selects the overload without one. The other branch bypasses Schedule
            // and so adds the margin itself.
            if (drill.Title == "") Schedule(NotificationChannel.DrillKey, drill.Message, seconds);
            else NotificationBind.SetNotification(NotificationChannel.DrillKey, drill.Title, drill.Message, MarginSeconds + seconds);
        }
    }

    void Schedule(NotificationChannel channel, string message, int seconds) => NotificationBind.SetNotification(channel, message, MarginSeconds + seconds);
}
