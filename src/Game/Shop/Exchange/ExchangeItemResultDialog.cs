/*
 * Shows what an exchange has brought. Show fills the texts and the picture from the argument,
 * offers a way to scouting when the product is a gacha ticket, and hides the owned amount when
 * none is given. Both ways out, the button and the back event, close with true.
 */
namespace Quorvin.Scene;

/// Confirms an exchange.
public sealed class ExchangeItemResultDialog : DialogBase<ExchangeItemResultDialog, ExchangeItemResultDialog.Argument, bool>
{
    /// <param name="possessionProductAmount">Null for a package with several items.</param>
    /// <param name="type">Together with <paramref name="id"/>, the item to show.</param>
    public sealed record Argument(string productName, int? possessionProductAmount, string type, int id)
    {
        /// Girls who have joined by the exchange.
        public IEnumerable<Character> Joined { get; init; } = [];
    }

    const int MostShown = 99_999_999;

    [Layout] readonly Text resultText = null!, possessionProductAmountText = null!, broughtText = null!;
    [Layout] readonly SceneObject possessionRoot = null!, scoutButton = null!;
    [Layout] readonly GiftableObjectIcon picture = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(() => Close(true));

    public override void Show(Argument argument)
    {
        resultText.Value = Localize.I.Format("ExchangeItemResultBody", argument.productName);
        picture.SetGiftItem(argument.type, argument.id, 0);
        // The type is a joined string, the gift type, then "::", then the item type, so it has to
        // be compared in that form.
        scoutButton.Active = argument.type == $"{GiftableType.Item}::{ItemType.GachaTicket}";
        // The ticket's id decides where the door leads, so the place is set anew for each ticket
        // shown.
        if (scoutButton.Active) scoutButton.Get<Door>()!.Place = ItemUses.PlaceOf(new Item { ItemType = ItemType.GachaTicket, ItemId = argument.id })!;
        possessionRoot.Active = argument.possessionProductAmount != null;
        possessionProductAmountText.Value = argument.possessionProductAmount?.UpTo(MostShown) ?? "";
        broughtText.Value = string.Join('\n', BroughtDarumas.WordsOf(argument.Joined));
    }

    protected override void OnBackEvent()
    {
        AudioManager.I.PlaySe(Sound.Cancel);
        // ExchangeMultipleItemConfirmDialog opens this after the server's success, so going back
        // cancels nothing.
        Close(true);
    }
}
