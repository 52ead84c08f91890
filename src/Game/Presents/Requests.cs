namespace Quorvin.Network;

/// Claims presents from the present box.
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

/// Loads the presents that the player has already received.
public class GiftsReceivedTask() : ApiTask<PlayerGift>(Get, "/gifts?only=received")
{
    protected override void UpdateModel() => Player.GiftReceived.Set(Answer);
}

/// Loads the waiting presents.
public class GiftsTask() : ApiTask<PlayerGift>(Get, "/gifts")
{
    protected override void UpdateModel() => Player.GiftUnReceived.Set(Answer);
}
