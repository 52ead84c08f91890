/*
 * Replaces the drill reminder: RefreshLocalNotify cancels the old one and reserves one for the
 * running drill with the earliest start.
 */
namespace Quorvin;

public static class DrillNotification
{
    const int NotificationId = 3;

    /// Schedules the notification for the drill that began first.
    public static void RefreshLocalNotify(this PlayerDrillController drills)
    {
        // Comes before the early returns, so that no outdated reminder remains when there is no
        // data or no running drill.
        LocalNotifyManager.I.CancelDrillNotification(NotificationId);
        if (drills.Data == null) return;
        var running = drills.Data.drillFields.Select(field => field.drill).Where(drill => drill is { Started: true, Finished: false })
            .MinBy(drill => drill!.startedAt);
        // MinBy gives null for an empty sequence of objects, which means that no drill is running.
        if (running == null) return;
        List<int> girls = [.. running.DrillCharacters.Select(character => character.CharacterProfileId).SampleMany(running.userCharacterIds.Count)];
        LocalNotifyManager.I.ReserveDrillNotification(NotificationId, girls, running.startedAt + SharedConstants.I.drill.period.drill);
    }
}
