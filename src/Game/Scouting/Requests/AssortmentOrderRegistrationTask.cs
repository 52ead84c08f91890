/*
 * Posts the given wishes as one field of the request and stores the answer as the player's order.
 */
using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Network;

/// Keeps the player's wishes, in their order.
public class AssortmentOrderRegistrationTask(IEnumerable<AssortmentOrderRegistrationTask.Wish> order)
    : ApiTask<AssortmentOrderCharacter>(Post, "/assortment_orders/update_my_order")
{
    public sealed class Wish
    {
        public int characterId;
        public ulong userCharacterId;
        public int level;
        public int orderNum; // from 0
    }

    protected override void PrepareRequest() => AddRequestBody("order", order);

    /// <summary>
    /// The server's answer becomes the local order, not the list that was sent.
    /// </summary>
    protected override void UpdateModel() => Player.AssortmentMyOrder.Set(Answer);
}
