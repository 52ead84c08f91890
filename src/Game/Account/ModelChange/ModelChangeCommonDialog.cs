/*
 * Tells the player that a code was issued or a password changed, and offers the next step. Tell
 * opens the dialog and runs its callback only after the button was pressed; the back key closes
 * with Ok, which Tell ignores.
 */
using R3;

namespace Quorvin.Dialog;

/// Announces that a step of the move is complete, with a button to the next.
public sealed class ModelChangeCommonDialog : DialogBase<ModelChangeCommonDialog, ModelChangeCommonDialog.DialogType, ModelChangeCommonDialog.ReturnType>
{
    public enum ReturnType { Ok, Next }
    public enum DialogType { CodeReIssueComplete, PassChangeComplete }

    [Layout] readonly Text title = null!, body = null!;
    [Layout] readonly Button nextButton = null!;

    /// <param name="next">Opens the next step.</param>
    public static void Tell(DialogType type, Action next) => OpenAsObservable(type).Where(answer => answer == ReturnType.Next).Subscribe(_ => next());

    protected override void OnCreated() => nextButton.OnOneClick(() => Close(ReturnType.Next));

    protected override void OnBackEvent() => Close(ReturnType.Ok);

    public override void Show(DialogType type)
    {
        string finished = type == DialogType.PassChangeComplete ? "PassChange" : "CodeIssue";
        title.Value = Localize.I.Get($"{finished}Finished");
        body.Value = Localize.I.Get($"{finished}CompleteBody");
        // The button uses the name of the type itself: CodeReIssueComplete gives
        // CodeReIssueCompleteButton, while its title and body keys begin with CodeIssue.
        nextButton.Object.InChildren<Text>()!.Value = Localize.I.Get($"{type}Button");
    }
}
