/*
 * Ends a visiting character's stay by visitor and character id, then removes the same pair from
 * the player's visitors.
 */
namespace Quorvin.Network;

/// Sees a visitor off.
public class VisitorSendOffTask(ulong visitorId, ulong characterId) : ApiTask(Delete, "/user/practice_visitors")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("visitorId", visitorId);
        AddRequestBody("visitorCharacterId", characterId);
    }

    protected override void UpdateModel() => Player.Visitor.Remove(visitorId, characterId);
}
