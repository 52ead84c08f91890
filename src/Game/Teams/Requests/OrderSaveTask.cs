/*
 * Sends the characters and the captain with a PATCH, then copies the server's version into the
 * held line-up.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Keeps another line-up. The server may correct it.
public class OrderSaveTask(IEnumerable<TeamCharacter> characters, ulong captainId) : ApiTask<PlayerTeam>(Patch, "/order")
{
    protected override void PrepareRequest() => AddRequestBody("order", new Dictionary<string, object>
    {
        ["characters"] = characters,
        ["captainId"] = captainId,
    });

    protected override void UpdateModel()
    {
        // Both sides must exist for the copy. The held object itself is kept, so references to it
        // see the new values.
        if (Answer?.order is { } saved && Player.Team.Data?.order is { } held)
            (held.Characters, held.CaptainId) = ([.. saved.Characters], saved.CaptainId);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteOrderSave);
    }
}
