using System.Globalization;
using System.Text.RegularExpressions;
using Quorvin.Model;

namespace Quorvin.Iap;

/// A keepsake: gems, alone or with other things.
public sealed partial class IapProduct
{
    public string title = "";
    public string description = "";
    public string productId = "";
    public int quantity; // keepsake gems
    public int additionalQuantity; // free ones on top
    public string price = ""; // from the store, once it has been asked
    public long startAt; // Unix seconds, as the next
    public long endAt;
    public int totalCount; // 0 for as many as she likes
    public int boughtCount;
    public string individualType = "";
    public bool displaySaleIcon;
    public bool isPackageDeal;
    public string currency = "";
    public int iconType; // 0 for a star card, 1 and 2 for packs
    public string iconImagePath = "";
    public List<ShopItemContent> contents = [];

    public string NumberPrice => NoNumber().Replace(price, "");
    public bool IsFree => decimal.TryParse(NumberPrice, CultureInfo.InvariantCulture, out decimal number) && number == 0;

    /// The gems first.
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
