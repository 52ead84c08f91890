/*
 * Shows the instructions with the data folder filled in, and leads on to the form for address and
 * password or straight to CodeAuth, the mode that this form otherwise reaches.
 */
namespace Quorvin.Scene;

/// Explains how the move works.
public sealed class ModelChangeIssueViewManual : Component, IModelChangeIssueComponent
{
    [Layout] readonly ModelChangeIssueView view = null!;
    [Layout] readonly Text copyWords = null!;
    [Layout] readonly Button inputButton = null!, authButton = null!;

    protected override void OnCreated()
    {
        copyWords.Value = Localize.I.Format("AccountMoveStep4", DataFolder.Root);
        inputButton.OnOneClick(() => view.SetViewMode(ModelChangeIssueView.ViewMode.Input));
        authButton.OnOneClick(() => view.SetViewMode(ModelChangeIssueView.ViewMode.CodeAuth));
    }
}
