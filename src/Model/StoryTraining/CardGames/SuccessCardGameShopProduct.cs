using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// <param name="index">Its number in the shop, starting at 1.</param>
public sealed class SuccessCardGameShopProduct(NeoSuccessPlanningCard card, int index)
{
    public NeoSuccessPlanningCard CardModel => card;
    public int Index => index;
    public bool Purchased { get; private set; }

    public void Purchase() => Purchased = true;
}
