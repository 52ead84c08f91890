using Quorvin.Model;

namespace Quorvin.Network;

/// The gifts that wait in the present box.
public class GiftsTask() : ApiTask<PlayerGift>(Get, "/gifts")
{
    protected override void UpdateModel() => Player.GiftUnReceived.Set(Answer);
}
