namespace Quorvin.Scene;

/// An exchange went through.
public sealed class ExchangeItemResultDialog : DialogBase<ExchangeItemResultDialog, ExchangeItemResultDialog.Argument, bool>
{
    /// <param name="possessionProductAmount">Null for several things together.</param>
    /// <param name="Product">What is to be seen, too.</param>
    public sealed record Argument(string productName, int? possessionProductAmount, ShopItemInfo? Product = null);

    const int MostShown = 99_999_999;

    [Layout] readonly Text resultText = null!, possessionProductAmountText = null!;
    [Layout] readonly SceneObject possessionRoot = null!, prize = null!;
    [Layout] readonly ExchangeItemProductIcon productIcon = null!;
    [Layout] readonly float heightWithPicture = 462;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(() => Close(true));

    public override void Show(Argument argument)
    {
        resultText.Value = Localize.I.Format("ExchangeItemResultBody", argument.productName);
        prize.Active = argument.Product != null;
        if (argument.Product != null)
        {
            Rect.Height = heightWithPicture;
            productIcon.SetIcon(argument.Product);
        }
        possessionRoot.Active = argument.possessionProductAmount != null;
        possessionProductAmountText.Value = argument.possessionProductAmount > MostShown ? $"{MostShown}+" : $"{argument.possessionProductAmount:N0}";
    }

    protected override void OnBackEvent()
    {
        AudioManager.I.PlaySe(Sound.Cancel);
        Close(true);
    }
}
