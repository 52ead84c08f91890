namespace Quorvin.Scene;

/// A keepsake has come: how many gems it brought, and how many there are now.
public sealed class PurchaseStarResultDialog : DialogBase<PurchaseStarResultDialog, PurchaseStarResultDialog.Argument, bool>
{
    public sealed record Argument(int addedStars, int currentStars);

    [Layout] readonly Text addedStars = null!, possession = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(OnBackEvent);

    protected override void OnBackEvent() => Close(true);

    public override void Show(Argument argument)
    {
        addedStars.Value = Localize.I.Format("ShopPurchaseStarResult", argument.addedStars);
        possession.Value = $"{argument.currentStars:N0}";
    }
}
