/*
 * Holds the orders of friends in an array that starts empty.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class FriendshipOrderGachaDetail
{
    public FriendshipAssortmentOrder[] assortmentOrder = [];
}
