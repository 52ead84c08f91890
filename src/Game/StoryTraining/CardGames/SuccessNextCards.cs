/*
 * Draws the top cards of the deck and the counts of remaining and used cards. Two overloads of
 * UpdateNextCards lead to the third: one passes the present state of SuccessCardManager, the other
 * a state recorded under a timing.
 */
namespace Quorvin.SuccessCardGame.UI;

/// The deck with its top card.
public sealed class SuccessNextCards : Component
{
    [Layout] readonly SuccessCardImage[] nextCardImages = [];
    [Layout] readonly Text[] names = [];
    [Layout] readonly Image deck = null!, deckBelow = null!;
    [Layout] readonly Text deckRemainNumber = null!, usedCount = null!;

    static SuccessCardManager Cards => SuccessCardManager.I;

    public void UpdateNextCards() => UpdateNextCards(Cards.ViewNextCard(), Cards.DeckRemainCount, Cards.UsedCardCount);

    /// Shows the deck as it was at a certain moment of the last day.
    public void UpdateNextCards(string timing)
    {
        if (Cards.GetElapsedState()?.DeckStates.Find(state => state.Timing == timing) is { } state)
            UpdateNextCards(state.Top ?? [], state.RemainCount, state.UsedCardCount);
    }

    /// <summary>
    /// Slots without a card show the back and hide their name. With three slots and one card, slot
    /// 0 shows it and slots 1 and 2 the back.
    /// </summary>
    public void UpdateNextCards(IReadOnlyList<ISuccessPlanningCard?> nextCards, int remainNumber, int usedCount)
    {
        // The back follows the present mode, even when an earlier state of the deck is drawn.
        bool special = Cards.IsSpecialPracticeMode;
        for (int i = 0; i < nextCardImages.Length; i++)
        {
            var card = nextCards.ElementAtOrDefault(i);
            if (card != null) nextCardImages[i].Init(card, smallCard: true);
            else nextCardImages[i].InitCardBack(special);
            names[i].Value = card?.Title ?? "";
            names[i].Object.Parent!.Active = card != null;
        }
        deck.Picture = deckBelow.Picture = SuccessCardResources.GetCardBack(special);
        deckRemainNumber.Value = Localize.I.Format("SuccessDeckCount", remainNumber);
        this.usedCount.Value = Localize.I.Format("SuccessUsedCount", usedCount);
    }
}
