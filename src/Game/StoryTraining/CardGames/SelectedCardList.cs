using Quorvin.SuccessCardGame.UI;

namespace Quorvin.SuccessCardGame;

/// The selected cards of the hand. Their order matters: the effect of the first one applies to all.
public sealed class SelectedCardList(IReadOnlyList<ChoiceSuccessCard> hand)
{
    readonly List<ChoiceSuccessCard> cardList = [];

    public int SelectedCardNumber => cardList.Count;
    public List<int> SelectedCardIndex => cardList.ConvertAll(card => card.Index);

    /// They can be played alone, or with others of the hand.
    public bool CanBePlayedToday => SuccessCardManager.I.CanBePlayedToday(SelectedCardIndex) || hand.Any(Joins);

    /// How many more cards of the hand could be added.
    public int Room
    {
        get
        {
            var cards = SelectedCardIndex;
            foreach (var card in hand)
                if (card.Object.Active && !cards.Contains(card.Index)) cards = With(cards, card) ?? cards;
            return cards.Count - cardList.Count;
        }
    }

    /// Adds a card at the end, or at the front if it only fits there. If it doesn't fit at all, it replaces the selected cards, which are returned.
    public IReadOnlyList<ChoiceSuccessCard> SelectCard(ChoiceSuccessCard card)
    {
        IReadOnlyList<ChoiceSuccessCard> replaced = [];
        if (cardList.Count == 0) cardList.Add(card);
        else if (With(SelectedCardIndex, card) is { } cards) cardList.Insert(cards.IndexOf(card.Index), card);
        else
        {
            replaced = [.. cardList];
            ClearList();
            cardList.Add(card);
        }
        card.IsSelected = true;
        card.UpdateCard();
        return replaced;
    }

    /// If the remaining cards no longer fit together, all are deselected.
    public void RemoveCard(ChoiceSuccessCard card)
    {
        if (!cardList.Remove(card)) return;
        card.IsSelected = false;
        card.UpdateCard();
        if (cardList.Count > 0 && !Fits(SelectedCardIndex)) ClearList();
    }

    /// Marks the cards that can be added, and shows on the others why they can't. If none can, all are available for another selection.
    public void UpdateSameFrame()
    {
        bool asks = cardList.Count > 0 && CanBePlayedToday;
        foreach (var card in hand)
        {
            bool joins = asks && Joins(card);
            card.SetSameFrame(joins);
            if (card.Model is { BombCard: true } homework) card.SetToAdd(card.IsSelected ? WordsFor(homework) : MissingCards.ToAdd(homework, 0));
            card.SetApart(asks && !joins && card.Object.Active && !card.IsSelected
                ? FitsBeside(card) ? MissingCards.TooFew(card.Model!, cardList.Count)
                    : MissingCards.WhyApart(card.Model!, cardList[0].Model!, cardList.Count) : "");
        }
    }

    string WordsFor(ISuccessPlanningCard homework) => SuccessCardManager.I.HandCombinationConfirmation(SelectedCardIndex)
        ? Localize.I.Get("SuccessAddedAll") : MissingCards.ToAdd(homework, cardList.Count - 1);

    /// Deselects all cards.
    public void ClearList()
    {
        foreach (var card in cardList)
        {
            card.IsSelected = false;
            card.UpdateCard();
        }
        cardList.Clear();
    }

    bool Joins(ChoiceSuccessCard card) => !card.IsSelected && card.Object.Active && With(SelectedCardIndex, card) != null;

    // Null when it doesn't fit.
    static List<int>? With(List<int> cards, ChoiceSuccessCard card)
    {
        List<int> behind = [.. cards, card.Index], before = [card.Index, .. cards];
        return Leads(behind) ? behind : Leads(before) ? before : null;
    }

    // True even if further cards are needed that the hand doesn't have.
    bool FitsBeside(ChoiceSuccessCard card) => Fits([.. SelectedCardIndex, card.Index]) || Fits([card.Index, .. SelectedCardIndex]);

    // Whether the cards can be completed to a playable selection.
    static bool Leads(List<int> cards) => Fits(cards) && SuccessCardManager.I.CanBePlayedToday(cards);

    static bool Fits(List<int> cards) => SuccessCardManager.I.HandSelectableConfirmation(cards);
}
