/*
 * Shows one reward with its amount, and closes with 0 whether the player presses the button or
 * goes back.
 */
namespace Quorvin.Dialog;

/// Shows an item that the player has just received.
public sealed class AcceptItemDialog : DialogBase<AcceptItemDialog, AcceptItemDialog.Argument, int>
{
    public sealed record Argument(string type, int id, int amount);

    [Layout] readonly GiftableObjectIcon itemIcon = null!;
    [Layout] readonly Button okButton = null!;
    [Layout] readonly Text amount = null!;

    public override void Load() => okButton.OnOneClick(OnBackEvent);

    protected override void OnBackEvent() => Close(0);

    public override void Show(Argument argument)
    {
        // The icon gets 0, because the amount has a text of its own.
        itemIcon.SetGiftItem(argument.type, argument.id, 0);
        amount.Value = GiftableTypeHelper.AmountOf(argument.type, argument.amount);
    }
}
