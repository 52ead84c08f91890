/*
 * Switches between a hint and the details of one product. Show also compares the grade before and
 * after paying, to warn of a fall.
 */
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame.UI;

/// The description of the selected product, and its price.
public sealed class SuccessCardProductInformation : Component
{
    [Layout] readonly SuccessCardImage card = null!;
    [Layout] readonly Text cardName = null!, cardDescription = null!, gradeFalls = null!;
    [Layout] readonly CardPrice price = null!;
    [Layout] readonly SceneObject details = null!, noSelectText = null!;

    /// <summary>
    /// Of the details and the hint, one is visible at a time.
    /// </summary>
    public void Clear() => (details.Active, noSelectText.Active) = (false, true);

    public void Show(ISuccessPlanningCard model, SuccessCardScore purse)
    {
        (details.Active, noSelectText.Active) = (true, false);
        card.Init(model, smallCard: false);
        card.HideCategoryLabel();
        cardName.Value = model.Title ?? "";
        // Its price is paid once, but its points come every time it is played.
        cardDescription.Value = model.TrialCard ? "" : model.TrainingCard ? Localize.I.Format("SuccessShopEachTime", model.Description)
            : model.Description ?? "";
        price.Show(model.Price, purse);
        int total = SuccessCardManager.I.GameScore.Total;
        // With a total of 500 and a price of 30, the letters for 500 and 470 are compared.
        string now = LetterOf(total), then = LetterOf(total - model.Price.Sum);
        // A card the player can't afford gives no warning, since its price won't be paid.
        gradeFalls.Value = now == then || !purse.IsEnoughOf(model.Price) ? "" : Localize.I.Format("SuccessShopGradeFalls", now, then);
    }

    /// <summary>
    /// Without a grade the letter is "", so two such totals count as equal.
    /// </summary>
    static string LetterOf(int total) => SuccessPointGrade.Of(SuccessCardManager.I.StoryId, total)?.Letter ?? "";
}
