/*
 * Offers to choose a helper or to begin without one: okButton answers Helper, while cancelButton
 * answers Begin and so doesn't stop the story.
 */
namespace Quorvin.Dialog;

/// Before a story to which nobody comes along.
public sealed class NoHelperDialog : DialogBase<NoHelperDialog, NoHelperDialog.Choice, NoHelperDialog.Choice>
{
    public enum Choice { Back, Helper, Begin }

    [Layout] readonly Button okButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(Choice.Helper));
        cancelButton.OnOneClick(() => Close(Choice.Begin));
    }
}
