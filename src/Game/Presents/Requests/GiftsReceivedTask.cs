using Quorvin.Model;

namespace Quorvin.Network;

/// The gifts that the player has taken already.
public class GiftsReceivedTask() : ApiTask<PlayerGift>(Get, "/gifts?only=received")
{
    protected override void UpdateModel() => Player.GiftReceived.Set(Answer);
}
