using Quorvin.Scene.OrderFormation.Data;
using R3;

namespace Quorvin.Dialog;

/// Asks before the player leaves a line-up with changes: true to save them, false to give them up. Whoever closes it stays.
public sealed class UnsavedLineUpDialog : DialogBase<UnsavedLineUpDialog, bool, bool>
{
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!, closeButton = null!;

    /// Asks only when something would be lost. While there is no line-up yet, nothing can be.
    /// <param name="save">Stores the line-up and then does what it is told. A refused one keeps the player there.</param>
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
