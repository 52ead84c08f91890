using Quorvin.SuccessCardGame.UI;

namespace Quorvin.SuccessCardGame;

/// The chosen cards of the hand. Their order counts: what the first one does holds for all.
public sealed class SelectedCardList(IReadOnlyList<ChoiceSuccessCard> hand)
{
    readonly List<ChoiceSuccessCard> cardList = [];

    public int SelectedCardNumber => cardList.Count;
    public List<int> SelectedCardIndex => cardList.ConvertAll(card => card.Index);

    /// Puts a card behind the others, or in front when it fits only there. Where it doesn't fit at all, it takes the place of those that are returned.
    public IReadOnlyList<ChoiceSuccessCard> SelectCard(ChoiceSuccessCard card)
    {
        IReadOnlyList<ChoiceSuccessCard> replaced = [];
        if (cardList.Count == 0 || Fits([.. SelectedCardIndex, card.Index])) cardList.Add(card);
        else if (Fits([card.Index, .. SelectedCardIndex])) cardList.Insert(0, card);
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

    /// What remains may not go together any more; then all cards are put back.
    public void RemoveCard(ChoiceSuccessCard card)
    {
        if (!cardList.Remove(card)) return;
        card.IsSelected = false;
        card.UpdateCard();
        if (cardList.Count > 0 && !Fits(SelectedCardIndex)) ClearList();
    }

    /// Marks the cards that could join, and says of the others why they can't.
    public void UpdateSameFrame()
    {
        foreach (var card in hand)
        {
            bool asks = !card.IsSelected && card.Object.Active && cardList.Count > 0;
            bool fits = asks && (Fits([.. SelectedCardIndex, card.Index]) || Fits([card.Index, .. SelectedCardIndex]));
            card.SetSameFrame(fits);
            card.SetApart(asks && !fits ? MissingCards.WhyApart(card.Model!, cardList[0].Model!, cardList.Count) : "");
        }
    }

    /// Puts all cards back into the hand.
    public void ClearList()
    {
        foreach (var card in cardList)
        {
            card.IsSelected = false;
            card.UpdateCard();
        }
        cardList.Clear();
    }

    static bool Fits(List<int> cards) => SuccessCardManager.I.HandSelectableConfirmation(cards);
}
