/*
 * Shows a title and a description that the caller passes in as finished text, and closes on OK; it
 * looks up no texts itself.
 */
namespace Quorvin.Dialog;

/// A message without any other content.
public sealed class LawObservanceDialog : DialogBase<LawObservanceDialog, LawObservanceDialog.Argument, bool>
{
    public sealed record Argument(string Title, string Description);

    [Layout] readonly Text titleText = null!, descriptionText = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(Close);

    public override void Show(Argument argument) => (titleText.Value, descriptionText.Value) = (argument.Title, argument.Description);
}
