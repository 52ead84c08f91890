/*
 * Shows a product's title, price, period and contents and leaves the answer to the question dialog
 * it derives from. PurchaseStarDialogHelper asks it before a package that isn't free is bought.
 */
using Quorvin.Iap;

namespace Quorvin.Scene;

/// The contents of a package, shown before the player takes it.
public sealed class ItemPackageDetailDialog : QuestionDialog<ItemPackageDetailDialog, IapProduct>
{
    /// <summary>
    /// An end on or after this day counts as no deadline, and the period is hidden.
    /// </summary>
    static readonly DateTime FarAway = new(2030, 1, 1);

    readonly List<ItemDescription> rows = [];

    [Layout] readonly Text titleText = null!, provisionPeriod = null!, descriptionText = null!, priceText = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly ItemDescription row = null!;

    public override void Show(IapProduct product)
    {
        titleText.Value = Localize.I.Format("ShopPurchasePackageDetailHeader", product.title);
        descriptionText.Value = product.description;
        priceText.Value = PurchaseItemHelper.PriceOf(product);
        var end = TimeUtil.FromUnixTime(product.endAt);
        provisionPeriod.Object.Active = end < FarAway;
        provisionPeriod.Value = Localize.I.Format("ItemPackageDetailProvisionPeriod", $"{TimeUtil.FromUnixTime(product.startAt):yyyy/MM/dd HH:mm}",
            $"{end:yyyy/MM/dd HH:mm}");

        var contents = product.AllContents();
        // The first function makes a line by copying the template into the scroll view, the second
        // writes one content into a line.
        rows.Fill(contents, () => row.Object.Copy<ItemDescription>(scrollView.Content!.Object), (line, content) => line.Set(content));
        scrollView.NormalizedPosition = scrollView.NormalizedPosition with { Y = 1 };
    }
}
