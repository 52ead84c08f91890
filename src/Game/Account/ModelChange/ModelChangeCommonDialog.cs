using R3;

namespace Quorvin.Dialog;

/// A step of the move is done, and a button leads to the next. <see cref="TempDataManager.ModelChangeCommonDialogData"/> says which.
public sealed class ModelChangeCommonDialog : DialogBase<ModelChangeCommonDialog, int, ModelChangeCommonDialog.ReturnType>
{
    public enum ReturnType { Ok, Next }
    public enum DialogType { CodeIssueComplete, CodeReIssueComplete, PassChangeComplete }

    public sealed record Data(DialogType Type)
    {
        public string Title => Type is DialogType.CodeIssueComplete or DialogType.CodeReIssueComplete ? "CodeIssueFinished" : "PassChangeFinished";
        public string Body => Type is DialogType.CodeIssueComplete or DialogType.CodeReIssueComplete ? "CodeIssueCompleteBody" : "PassChangeCompleteBody";

        public string NextButtonLabel => Type switch
        {
            DialogType.CodeIssueComplete => "CodeIssueCompleteButton",
            DialogType.CodeReIssueComplete => "CodeReIssueCompleteButton",
            _ => "PassChangeCompleteButton",
        };
    }

    [Layout] readonly Text title = null!, body = null!;
    [Layout] readonly Button nextButton = null!;

    /// <param name="next">Leads on from there.</param>
    public static void Tell(DialogType type, Action next)
    {
        TempDataManager.ModelChangeCommonDialogData = new(type);
        OpenAsObservable().Where(answer => answer == ReturnType.Next).Subscribe(_ => next());
    }

    protected override void OnCreated() => nextButton.OnOneClick(() => Close(ReturnType.Next));

    protected override void OnBackEvent() => Close(ReturnType.Ok);

    public override void Show()
    {
        if (TempDataManager.ModelChangeCommonDialogData is not { } data) return;
        title.Value = Localize.I.Get(data.Title);
        body.Value = Localize.I.Get(data.Body);
        nextButton.Object.InChildren<Text>()!.Value = Localize.I.Get(data.NextButtonLabel);
    }
}
