/*
 * Collects the cards of the given girls, lists them by group and then from the highest rarity
 * down, and closes with the one that is clicked. Going back is left to OnBackEvent.
 */
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Dialog;

/// Lists the practice cards that girls could bring. Answers with the selected one.
public sealed class SuccessCardSelectDialog : DialogBase<SuccessCardSelectDialog, List<Character>, SuccessPlanningCard>
{
    const int InSight = 21;

    [Layout] readonly SceneObject cardOrigin = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(List<Character> girls)
    {
        // Distinct lists a card once even if several girls bring it, and OfType drops numbers for
        // which the master data has no card.
        var cards = girls.SelectMany(girl => girl.GetSuccessCardIds()).Distinct().Select(Master.SuccessPlanningCard.Get)
            .OfType<Model.Master.SuccessPlanningCard>()
            .OrderBy(card => card.cardGroup).ThenByDescending(card => card.rarity);
        foreach (var (i, card) in cards.Index())
        {
            var shown = new SuccessPlanningCard(card, SuccessPlanningCard.CardRootCategory.Order);
            var item = cardOrigin.Copy(list.Content!.Object);
            item.InChildren<SuccessCardImage>()!.Init(shown, smallCard: false);
            item.Get<Button>()!.OnOneClick(() => Close(shown));
            // Only the first 21 items, from 0 to 20, pop up, each with its own index.
            if (i < InSight) item.Rect.Pop(i);
        }
    }
}
