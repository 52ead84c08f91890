/*
 * Checks which reminders are planned when the player leaves the game. Desk takes the place of the
 * platform's notifications and keeps a list. Pausing the world fills that list from the player's
 * data and settings, and resuming it clears the list, so each look at the notes follows a pause or
 * a resume.
 */
using Quorvin.Manager.Notification;
using Quorvin.Model;

namespace Quorvin;

public class ReminderTests
{
    readonly Desk desk = new();

    sealed class Desk : IPlatformNotification
    {
        public List<(NotificationChannel Channel, int Seconds)> Notes { get; } = [];

        public void Init() { }
        public void CancelAllScheduledNotifications() => Notes.Clear();
        public void SetNotification(NotificationChannel channelId, string message, int scheduleSecond)
        {
            // Both overloads end here, so no reminder without any words gets through.
            Assert.NotEqual("", message);
            Notes.Add((channelId, scheduleSecond));
        }
        public void SetNotification(NotificationChannel channelId, string title, string message, int scheduleSecond) =>
            SetNotification(channelId, title + message, scheduleSecond);
    }

    [Fact]
    public void Who_leaves_is_told_what_will_be_ready()
    {
        var host = School.Open();
        LocalNotifyManager.I.NotificationBind = desk;
        long now = TimeManager.ClientTimeStamp;
        var user = Player.User.Data!.user!;
        (user.act, user.actUpdatedAt) = (user.actMax - 2, now);
        Player.Participation.Set(new() { practice = new() { returnAt = now + 600 } });
        // The second field has no characters, so it gets no reminder although it has a start time.
        Player.Drill.Set(new() { drillFields =
            [new() { drill = new() { startedAt = now - 100, userCharacterIds = [1, 2] } }, new() { drill = new() { startedAt = now - 50 } }] });

        host.World.Pause(true);
        // Reminders come 120 seconds after the thing is ready: practice returns in 600, which
        // makes 720. Two points are missing, so two recovery times count, and the drill has
        // already run for 100 seconds.
        int act = 2 * SharedConstants.I.client.actRecoverTime, drill = SharedConstants.I.drill.period.drill - 100;
        Assert.Equal([(NotificationChannel.ActRecoverKey, 120 + act), (NotificationChannel.ParticipationKey, 720),
            (NotificationChannel.DrillKey, 120 + drill)], desk.Notes);

        host.World.Pause(false);
        Assert.Empty(desk.Notes);
        (SettingManager.PushActNotificationOn, SettingManager.PushDrillNotificationOn, user.act) = (false, false, 0);
        // With two kinds switched off, practice alone is left, although no points at all would
        // mean a long recovery.
        host.World.Pause(true);
        Assert.Equal([(NotificationChannel.ParticipationKey, 720)], desk.Notes);

        // Another school doesn't get reminders about the last one's practice.
        host.World.Pause(false);
        // Drill reminders are on again, so an empty list must come from the cleared data and not
        // from the setting.
        SettingManager.PushDrillNotificationOn = true;
        Player.Clear();
        host.World.Pause(true);
        Assert.Empty(desk.Notes);
    }
}
