namespace Quorvin.Dialog;

/// The school has risen a rank, and its stamina with it.
public sealed class MatchEventActDialog : DialogBase<MatchEventActDialog, MatchEventActDialog.Argument, R3.Unit>
{
    /// <param name="actText">Stamina now and at most.</param>
    public sealed record Argument(string textRankBefore, string textRankAfter, string bodyText, string actText);

    [Layout] readonly Text textRankBefore = null!, textRankAfter = null!, bodyText = null!, actText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(R3.Unit.Default));

    public override void Show(Argument argument) =>
        (textRankBefore.Value, textRankAfter.Value, bodyText.Value, actText.Value) = (argument.textRankBefore, argument.textRankAfter, argument.bodyText, argument.actText);
}
