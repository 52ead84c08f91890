using Quorvin.SuccessCardGame.UI;

namespace Quorvin.SuccessCardGame;

/// The chosen cards of the hand. Their order counts: what the first one does holds for all.
public sealed class SelectedCardList(IReadOnlyList<ChoiceSuccessCard> hand)
{
    readonly List<ChoiceSuccessCard> cardList = [];

    public int SelectedCardNumber => cardList.Count;
    public List<int> SelectedCardIndex => cardList.ConvertAll(card => card.Index);

    /// Puts a card behind the others, or in front when it fits only there. Where it doesn't fit at all, it starts anew: then the answer is false.
    public bool SelectCard(ChoiceSuccessCard card)
    {
        bool joins = true;
        if (cardList.Count == 0 || Fits([.. SelectedCardIndex, card.Index])) cardList.Add(card);
        else if (Fits([card.Index, .. SelectedCardIndex])) cardList.Insert(0, card);
        else
        {
            joins = false;
            ClearList();
            cardList.Add(card);
        }
        card.IsSelected = true;
        card.UpdateCard();
        return joins;
    }

    /// What remains may not go together any more; then all cards are put back.
    public void RemoveCard(ChoiceSuccessCard card)
    {
        if (!cardList.Remove(card)) return;
        card.IsSelected = false;
        card.UpdateCard();
        if (cardList.Count > 0 && !Fits(SelectedCardIndex)) ClearList();
    }

    /// Marks the cards that could join.
    public void UpdateSameFrame()
    {
        foreach (var card in hand)
            card.SetSameFrame(!card.IsSelected && card.Object.Active && cardList.Count > 0
                && (Fits([.. SelectedCardIndex, card.Index]) || Fits([card.Index, .. SelectedCardIndex])));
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
