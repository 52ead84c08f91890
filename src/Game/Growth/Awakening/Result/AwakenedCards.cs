using Quorvin.SuccessCardGame.UI;

namespace Quorvin.GUI;

/// How the awakening has changed her cards for story training: the card in the deck may be different, and there may be new ones.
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
