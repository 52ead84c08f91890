namespace Quorvin.Model.AssortmentOrderGacha;

/// Other schools with their dream nines.
public class AssortmentSisterSchoolOrder
{
    public List<FriendshipOrder> friendshipOrder = [];

    public int Count => friendshipOrder.Count;
}
