/*
 * Asks for a confirmation and on Ok runs one of two actions, depending on the check box. Show
 * copies the argument into the texts and buttons; the presses then work with the stored argument
 * and isChecked. The result tells only Ok from the rest: cancel, the back key and a missing
 * argument close the dialog with false and run no action.
 */
namespace Quorvin.Dialog;

/// A message with a check box, on which the answer may depend.
public sealed class CheckBoxDialog : DialogBase<CheckBoxDialog, CheckBoxDialog.Argument, bool>
{
    public sealed record Argument
    {
        public string? title, description, checkBoxText;
        public bool backKeyEnable = true, isChecked;
        public OkCancelDialog.ButtonParameter? cancelButton, okButton = OkCancelDialog.ButtonParameter.Ok();

        /// Without this action there is no check box.
        public Action? checkedOkAction, noCheckedOkAction;
    }

    [Layout] readonly Text titleText = null!, descriptionText = null!, checkBoxText = null!;
    [Layout] readonly SceneObject checkBox = null!, checkIcon = null!;
    [Layout] readonly Button checkBoxButton = null!, okButton = null!, cancelButton = null!;

    Argument argument = new();
    bool isChecked;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(false));
        checkBoxButton.OnOneClick(() => Tick(!isChecked));
        okButton.OnOneClick(() =>
        {
            // Chosen before Close and run after it, so the dialog has already been told to close
            // when the action starts.
            var action = isChecked ? argument.checkedOkAction : argument.noCheckedOkAction;
            Close(true);
            action?.Invoke();
        });
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument? argument)
    {
        if (argument == null)
        {
            Close(false);
            return;
        }
        this.argument = argument;
        (titleText.Value, descriptionText.Value, checkBoxText.Value) = (argument.title ?? "", argument.description ?? "", argument.checkBoxText ?? "");
        // Only checkedOkAction decides this. With noCheckedOkAction alone, the box is hidden and
        // Ok runs that action as long as isChecked is false.
        checkBox.Active = argument.checkedOkAction != null;
        BackKeyEnable = argument.backKeyEnable;
        OkCancelDialog.Dress(okButton, argument.okButton);
        OkCancelDialog.Dress(cancelButton, argument.cancelButton);
        Tick(argument.isChecked);
    }

    /// <summary>
    /// Sets the icon and the field together, so that Ok goes by what the icon shows.
    /// </summary>
    void Tick(bool value) => checkIcon.Active = isChecked = value;
}
