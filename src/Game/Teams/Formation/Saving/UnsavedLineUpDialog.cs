namespace Quorvin.Scene.OrderFormation.UI;

/// Asks before the player leaves a line-up with changes: true to save them, false to give them up. Whoever closes it stays.
public sealed class UnsavedLineUpDialog : DialogBase<UnsavedLineUpDialog, bool, bool>
{
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!, closeButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
        closeButton.OnOneClick(Close);
    }

    public override void Show(bool goesBack) => descriptionText.Key = goesBack ? "LineUpUnsavedBack" : "LineUpUnsavedOn";
}
