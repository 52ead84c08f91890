namespace Quorvin.GUI;

/// Asks for a confirmation: true for one button, false for the other and the back key.
public abstract class QuestionDialog<TDialog, TArgument> : DialogBase<TDialog, TArgument, bool> where TDialog : QuestionDialog<TDialog, TArgument>
{
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    protected override void OnBackEvent() => Close(false);
}
