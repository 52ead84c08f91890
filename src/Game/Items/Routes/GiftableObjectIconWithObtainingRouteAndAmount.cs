namespace Quorvin.Scene;

/// An item that is needed, with the available and the needed amount.
public sealed class GiftableObjectIconWithObtainingRouteAndAmount : Component
{
    [Layout] readonly GiftableObjectIconWithObtainingRoute thing = null!;
    [Layout] readonly Text amountText = null!;

    public void Show(string giftableType, int giftableId, int consumeAmount)
    {
        Object.Active = true;
        int possession = GiftableTypeHelper.GetAmount(giftableType, giftableId);
        thing.Set(giftableType, giftableId, possession < consumeAmount);
        amountText.Value = NeededAmount.Write(possession, consumeAmount);
    }
}
