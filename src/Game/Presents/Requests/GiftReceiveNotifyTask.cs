/*
 * Sends the ids of the presents to claim, then stores the answer and reports the event to
 * marketing.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Takes gifts out of the present box.
public class GiftReceiveNotifyTask(IEnumerable<ulong> giftIds) : ApiTask<PlayerGiftReceiveNotifyResponse>(Put, "/gifts/receive")
{
    /// <summary>
    /// An id that was passed twice is sent once.
    /// </summary>
    protected override void PrepareRequest() => AddRequestBody("gift_ids", giftIds.Distinct());

    protected override void UpdateModel()
    {
        Player.GiftReceiveNotifyResponse.Set(Answer);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteReceiveGift);
    }
}
