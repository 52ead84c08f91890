namespace Quorvin.Scene.Participation;

/// Names the price before a girl leaves.
public sealed class PracticeDispatchConfirmDialog : DialogBase<PracticeDispatchConfirmDialog, int, bool>
{
    [Layout] readonly Text costText = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(int cost) => costText.Value = $"{cost:N0}";
}
