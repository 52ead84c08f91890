using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Network;

/// What the player has wished for.
public class AssortmentMyOrderTask() : ApiTask<AssortmentOrderCharacter>(Get, "/assortment_orders/my_order")
{
    protected override void UpdateModel() => Player.AssortmentMyOrder.Set(Answer);
}
