namespace Quorvin.Scene.Participation;

/// Names the price before a girl leaves.
public sealed class PracticeDispatchConfirmDialog : QuestionDialog<PracticeDispatchConfirmDialog, int>
{
    [Layout] readonly Text costText = null!;

    public override void Show(int cost) => costText.Value = $"{cost:N0}";
}
