/*
 * Answers whether a card is busy in a started drill, and keeps one local notification for the
 * drill that ends first.
 */
using Quorvin.Model;

namespace Quorvin.Scripts.GameScripts.Model;

public partial class PlayerDrillController : PlayerModelController<PlayerDrill>
{
    const int NotificationId = 3;

    public bool IsInDrillCharacters(ulong characterId) =>
        Data?.drillFields.Exists(field => field.drill is { Started: true } drill && drill.userCharacterIds.Contains(characterId)) == true;

    /// Announces the end of the drill that began first.
    public void RefreshLocalNotify()
    {
        if (Data == null) return;
        // Cancelled before the search, so that no old notification stays when nothing is running.
        LocalNotifyManager.I.CancelDrillNotification(NotificationId);
        // Fields without a drill fail the pattern; MinBy gives null when none is left.
        var running = Data.drillFields.Select(field => field.drill).Where(drill => drill is { Started: true, Finished: false }).MinBy(drill => drill!.startedAt);
        if (running == null) return;
        List<int> girls = [.. running.DrillCharacters.Select(character => character.CharacterProfileId).SampleMany(running.userCharacterIds.Count)];
        LocalNotifyManager.I.ReserveDrillNotification(NotificationId, girls, running.startedAt + SharedConstants.I.drill.period.drill);
    }
}
