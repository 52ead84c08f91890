/*
 * Shows the price of a match in one of two areas, for act or for an item, and hands the button's
 * click to the caller's action. SetConsumptionResource, SetFree and SetItem each set both areas,
 * so the latest call alone decides which one is seen.
 */
namespace Quorvin.Scene;

/// The button that begins a match and shows its price.
public sealed class MatchVsButton : Component
{
    [Layout] readonly Button targetButton = null!;
    [Layout] readonly Text consumptionResource = null!, consumptionResourceItemAmount = null!;
    [Layout] readonly SceneObject consumptionResourceActBase = null!, consumptionResourceItemBase = null!;
    [Layout] readonly GiftableObjectIcon consumptionResourceItemGiftableObjectIcon = null!;

    /// The part that the tutorial points at.
    public SceneObject Button => targetButton.Object;

    public void OnOneClick(Action start) => targetButton.OnOneClick(start);

    public void SetConsumptionResource(int orivelleStairsGameStageRequireResourceId, int resourceAmount)
    {
        var price = Master.OrivelleStairsGameStageRequireResource.Get(orivelleStairsGameStageRequireResourceId);
        // A missing record gives null, which isn't equal to false, so it takes the act path below
        // and price is never read here.
        if (price?.IsAct() == false)
        {
            SetItem(price.resourceType, price.resourceId, resourceAmount);
            return;
        }
        (consumptionResourceActBase.Active, consumptionResourceItemBase.Active) = (resourceAmount > 0 && ActInformation.IsOfInterest, false);
        // Written even when the area was just hidden, as with an amount of 0.
        consumptionResource.Value = $"{resourceAmount}";
    }

    /// For a match that costs no stamina.
    public void SetFree()
    {
        (consumptionResourceActBase.Active, consumptionResourceItemBase.Active) = (true, false);
        consumptionResource.Value = Localize.I.Get("MatchConfirmationFree");
    }

    public void SetItem(string type, int id, int amount)
    {
        (consumptionResourceActBase.Active, consumptionResourceItemBase.Active) = (false, true);
        consumptionResourceItemGiftableObjectIcon.SetGiftItem(type, id, 0);
        // Digits are grouped by the current culture, so 1200 can appear as 1,200.
        consumptionResourceItemAmount.Value = $"{amount:N0}";
    }
}
