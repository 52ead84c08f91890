using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Network;

/// What a sister school has wished for.
public class AssortmentOrderFriendshipDetailTask(int friendId)
    : ApiTask<FriendshipOrderGachaDetail>(Get, $"/assortment_orders/friendship_order_detail/{friendId}")
{
    public FriendshipOrderGachaDetail? Results => Answer;
}
