namespace Quorvin.Model.AssortmentOrderGacha;

/// The schools of friends whose line-ups can be drawn from.
public class AssortmentSisterSchoolOrder
{
    public List<FriendshipOrder> friendshipOrder = [];

    public int Count => friendshipOrder.Count;
}
