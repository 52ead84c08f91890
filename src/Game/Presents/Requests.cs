namespace Quorvin.Network;

/// Takes gifts out of the present box.
public class GiftReceiveNotifyTask(IEnumerable<ulong> giftIds) : ApiTask<PlayerGiftReceiveNotifyResponse>(Put, "/gifts/receive")
{
    protected override void PrepareRequest() => AddRequestBody("gift_ids", giftIds.Distinct());

    protected override void UpdateModel()
    {
        Player.GiftReceiveNotifyResponse.Set(Answer);
        Player.UserRanking.SetExpired();
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteReceiveGift);
    }
}

/// The gifts that the player has taken already.
public class GiftsReceivedTask() : ApiTask<PlayerGift>(Get, "/gifts?only=received")
{
    protected override void UpdateModel() => Player.GiftReceived.Set(Answer);
}

/// The gifts that wait in the present box.
public class GiftsTask() : ApiTask<PlayerGift>(Get, "/gifts")
{
    protected override void UpdateModel() => Player.GiftUnReceived.Set(Answer);
}
