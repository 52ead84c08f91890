/*
 * Shows the deck card that a member brings and the list of cards that she sells, with a notice in
 * place of whichever is missing. Set replaces the whole content each time, so the page can be
 * reused for another card.
 */
using System.Numerics;

namespace Quorvin.Scene;

/// The practice cards that a member brings to story training, and those that she sells there.
public sealed class CharacterDetailOrivelle : Component, ICharacterDetailComponent
{
    [Layout] readonly CardDescriptionListItem deckCard = null!, exchangeCardPrefab = null!;
    [Layout] readonly SceneObject noDeckCard = null!, noExchangeCards = null!;
    [Layout] readonly ScrollView exchangeCards = null!;

    public void Set(ICharacter character)
    {
        // May be null, in which case the notice takes the card's place and Set is not called.
        var deck = character.GetSuccessDeckCard();
        (deckCard.Object.Active, noDeckCard.Active) = (deck != null, deck == null);
        if (deck != null) deckCard.Set(deck);
        var rows = exchangeCards.Content!.Object;
        // Rows are copied from the prefab on each call, so without this the previous member's
        // cards would stay above the new ones.
        rows.DestroyChildren();
        var sold = character.GetSuccessShopCards();
        foreach (var card in sold) exchangeCardPrefab.Object.Copy<CardDescriptionListItem>(rows).Set(card);
        noExchangeCards.Active = sold.Count == 0;
        exchangeCards.NormalizedPosition = Vector2.One;
    }
}
