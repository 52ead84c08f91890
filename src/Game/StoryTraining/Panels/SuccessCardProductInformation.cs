namespace Quorvin.SuccessCardGame.UI;

/// What the chosen product is, and what it costs.
public sealed class SuccessCardProductInformation : Component
{
    [Layout] readonly SuccessCardImage card = null!;
    [Layout] readonly Text cardName = null!, cardDescription = null!;
    [Layout] readonly CardPoint pricePower = null!, priceSpeed = null!, priceTechnique = null!;
    [Layout] readonly SceneObject details = null!, noSelectText = null!;

    public void UpdateCardInfo(ISuccessPlanningCard? model)
    {
        details.Active = model != null;
        noSelectText.Active = model == null;
        if (model == null) return;
        card.Init(model, smallCard: false);
        card.HideCategoryLabel();
        cardName.Value = model.Title ?? "";
        cardDescription.Value = model.TrialCard ? "" : model.Description ?? "";
        pricePower.Show(model.Price.Power);
        priceSpeed.Show(model.Price.Speed);
        priceTechnique.Show(model.Price.Technique);
    }
}
