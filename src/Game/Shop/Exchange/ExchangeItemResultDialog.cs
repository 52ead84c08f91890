namespace Quorvin.Scene;

/// An exchange went through.
public sealed class ExchangeItemResultDialog : DialogBase<ExchangeItemResultDialog, ExchangeItemResultDialog.Argument, bool>
{
    /// <param name="possessionProductAmount">Null for several things together.</param>
    /// <param name="type">With <paramref name="id"/> what is shown.</param>
    public sealed record Argument(string productName, int? possessionProductAmount, string type, int id);

    const int MostShown = 99_999_999;

    [Layout] readonly Text resultText = null!, possessionProductAmountText = null!;
    [Layout] readonly SceneObject possessionRoot = null!, scoutButton = null!;
    [Layout] readonly GiftableObjectIcon picture = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(() => Close(true));

    public override void Show(Argument argument)
    {
        resultText.Value = Localize.I.Format("ExchangeItemResultBody", argument.productName);
        picture.SetGiftItem(argument.type, argument.id, 0);
        scoutButton.Active = argument.type == $"{GiftableType.Item}::{ItemType.GachaTicket}";
        if (scoutButton.Active) scoutButton.Get<Door>()!.Place = ItemUses.PlaceOf(new Item { ItemType = ItemType.GachaTicket, ItemId = argument.id })!;
        possessionRoot.Active = argument.possessionProductAmount != null;
        possessionProductAmountText.Value = argument.possessionProductAmount?.UpTo(MostShown) ?? "";
    }

    protected override void OnBackEvent()
    {
        AudioManager.I.PlaySe(Sound.Cancel);
        Close(true);
    }
}
