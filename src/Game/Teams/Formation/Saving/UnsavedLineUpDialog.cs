using Quorvin.Scene.OrderFormation.Data;
using R3;

namespace Quorvin.Dialog;

/// Asks before the player leaves an unsaved line-up: true to save it, false to discard the changes. Closing the dialog keeps her on the screen.
public sealed class UnsavedLineUpDialog : DialogBase<UnsavedLineUpDialog, bool, bool>
{
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!, closeButton = null!;

    /// Asks only when changes would be lost. Without any line-up there are none.
    /// <param name="save">Saves the line-up, then runs the given action. After a refusal, the player stays.</param>
    public static void Leave(LineUpDraft draft, bool goesBack, Action<Action> save, Action go)
    {
        if (draft.EditingOrder.Count == 0 || draft.EqualOrders) go();
        else OpenAsObservable(goesBack).Subscribe(saves =>
        {
            if (saves) save(go);
            else go();
        });
    }

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
        closeButton.OnOneClick(Close);
    }

    public override void Show(bool goesBack) => descriptionText.Key = goesBack ? "LineUpUnsavedBack" : "LineUpUnsavedOn";
}
