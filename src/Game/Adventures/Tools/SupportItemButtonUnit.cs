/*
 * Switches between a button that opens the tool dialog and a mark for the tool already used on the
 * current square. Reload takes the state from AdventureManager and runs again after a tool was
 * used.
 */
using Quorvin.Adventure;

namespace Quorvin.Dialog;

/// Offers a tool for the square, or shows the one that was used there.
public sealed class SupportItemButtonUnit : Component
{
    [Layout] readonly Button supportItemButton = null!;
    [Layout] readonly ItemThumbnail supportItemThumbnail = null!;
    [Layout] readonly SceneObject supportItemUsedObject = null!;

    public Action? OnUseSupportItem { get; set; }

    protected override void OnCreated() => supportItemButton.OnOneClick(() => AdventureSupportItemDialog.Ask(true, used =>
    {
        // The dialog answers later, when this component may already be gone.
        if (!used || Destroyed) return;
        OnUseSupportItem?.Invoke();
        Reload();
    }));

    public void Reload()
    {
        // Zero stands for no tool used, and also covers having no current square.
        int used = AdventureManager.I.CurrentAdventureSquare?.UsedItemAdventureSupportId ?? 0;
        (supportItemButton.Object.Active, supportItemUsedObject.Active) = (used == 0, used != 0);
        if (Manager.Master.ItemAdventureSupport.Get(used) is { } tool) supportItemThumbnail.SetItem(tool);
    }
}
