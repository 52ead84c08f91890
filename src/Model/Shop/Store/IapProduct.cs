using System.Globalization;
using System.Text.RegularExpressions;
using Quorvin.Model;

namespace Quorvin.Iap;

/// A keepsake: gems, alone or with other items.
public sealed partial class IapProduct
{
    public string title = "";
    public string description = "";
    public string productId = "";
    public int quantity; // gems that count as bought
    public int additionalQuantity; // additional gems
    public string price = ""; // set after a request to the store
    public long startAt; // Unix seconds, like the next one
    public long endAt;
    public int totalCount; // 0 for no limit
    public int boughtCount;
    public string individualType = "";
    public bool displaySaleIcon;
    public bool isPackageDeal;
    public string currency = "";
    public int iconType; // 0 for gems only, 1 and 2 for packages
    public string iconImagePath = "";
    public List<ShopItemContent> contents = [];

    public string NumberPrice => NoNumber().Replace(price, "");
    public bool IsFree => decimal.TryParse(NumberPrice, CultureInfo.InvariantCulture, out decimal number) && number == 0;

    /// Starting with the gems.
    public List<ShopItemContent> AllContents() => quantity > 0
        ? [new()
        {
            giftableType = $"{GiftableType.PointResource}::{PointResourceType.PurchasedStar}",
            giftableId = Manager.Master.PointResource.GetByType(PointResourceType.PurchasedStar)?.id ?? 0,
            amount = quantity,
        }, .. contents]
        : contents;

    [GeneratedRegex("[^.0-9]")]
    private static partial Regex NoNumber();
}
