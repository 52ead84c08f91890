using Quorvin.SuccessCardGame.UI;

namespace Quorvin.GUI;

/// What has become of her cards for story training: the one in the deck may be another, and some may have come.
public sealed class AwakenedCards : Component
{
    [Layout] readonly SceneObject changedCards = null!, addedCards = null!, added = null!, addedCard = null!;
    [Layout] readonly SuccessCardImage changedFrom = null!, changedTo = null!;

    public void Show(Character before, Character after)
    {
        var (deck, newDeck) = (before.GetSuccessDeckCard(), after.GetSuccessDeckCard());
        var (shop, newShop) = (before.GetSuccessShopCards(), after.GetSuccessShopCards());
        changedCards.Active = deck?.id != newDeck?.id;
        changedFrom.Init(deck, smallCard: true);
        changedTo.Init(newDeck, smallCard: true);
        var news = newShop.Where((card, i) => shop.ElementAtOrDefault(i)?.id != card.id).ToList();
        addedCards.Active = news.Count > 0;
        added.DestroyChildren();
        foreach (var card in news) addedCard.Copy(added).InChildren<SuccessCardImage>()!.Init(card, smallCard: true);
    }
}
