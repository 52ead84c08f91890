/*
 * Shows the given titles in a grid and saves the one picked. Show copies originItem for each
 * title, and each copy reports a click to Select, which keeps the id and moves the cursor. Submit
 * sends that id and closes the dialog only on success.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// Chooses the title that the player wears.
public sealed class EpithetConfigDialog : DialogBase<EpithetConfigDialog, List<Epithet>>
{
    int selectedEpithetId;

    [Layout] readonly GridViewController gridViewController = null!;
    [Layout] readonly SceneObject originItem = null!;
    [Layout] readonly Text description = null!;
    [Layout] readonly Button closeButton = null!, submitButton = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        submitButton.OnOneClick(Submit);
    }

    public override void Show(List<Epithet> epithets)
    {
        gridViewController.DeleteAllNode();
        description.Key = "EpithetChoose";
        // Stays blocked until Select runs, so Submit can't send an id before a title is picked.
        submitButton.OpenUnless("EpithetChoose");
        foreach (var epithet in epithets)
        {
            var item = originItem.Copy<EpithetListItem>(gridViewController.Object);
            item.Init(epithet);
            item.OnSelection = Select;
            gridViewController.AddNode(item.Object);
            if (epithet.id != Player.User.User?.epithetId) continue;
            Select(epithet);
            // The grid is still being filled here, so the scrolling is left to After.
            After(0, () => gridViewController.CachedScrollRect.BringIntoSight(item.Rect));
        }
    }

    void Select(Epithet epithet)
    {
        (selectedEpithetId, description.Value) = (epithet.id, epithet.description);
        submitButton.OpenUnless(null);
        // An item only sets its own cursor, so the others are cleared here.
        foreach (var item in gridViewController.GetAllNodes<EpithetListItem>()) item.SetSelectCursor(item.Model == epithet);
    }

    void Submit() => NetworkManager.I.Connect(new(new UserUpdateTask(new(selectedEpithetId))) { OnSuccess = Close });
}
