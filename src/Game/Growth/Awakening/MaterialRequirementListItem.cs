/*
 * Fills one row of a list of needed materials with the title, the icon and the owned and needed
 * amounts. SetMaterialRequirement fills or hides the row and keeps its argument, which the button
 * reads later to open the ways of obtaining the item.
 */
namespace Quorvin.GUI;

/// A material that is needed, with the available amount.
public sealed class MaterialRequirementListItem : Component
{
    [Layout] readonly GiftableObjectIconWithObtainingRoute thing = null!;
    [Layout] readonly Text titleText = null!, numText = null!;
    [Layout] readonly Button routesButton = null!;

    /// The latest argument.
    public MaterialRequirementListItemArgument? Argument { get; private set; }

    /// <summary>
    /// The argument is read at the tap, so a reused row opens its latest material. A null argument
    /// hides the row together with this button.
    /// </summary>
    protected override void OnCreated() => routesButton.OnOneClick(() => ItemObtainingRouteDialog.Look(Argument!.ItemType, Argument.ItemId));

    public void SetMaterialRequirement(MaterialRequirementListItemArgument? argument)
    {
        Argument = argument;
        Object.Active = argument != null;
        if (argument == null) return;
        titleText.Value = Item.GetMasterItem(argument.ItemType, argument.ItemId).title;
        thing.Set(argument.ItemType, argument.ItemId, argument.IsMissing);
        routesButton.Object.Active = argument.IsMissing;
        numText.Value = NeededAmount.Write(argument.CurrentQuantity, argument.RequiredQuantity);
    }
}
