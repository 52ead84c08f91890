using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Quorvin.Iap;

namespace Quorvin.LocalServer;

/// The keepsake corner, in which everything is free.
sealed class Keepsakes : Feature
{
    const string Currency = "JPY";

    public Keepsakes()
    {
        Get("/shop/googleplay/products", c => new IapProductList { shopStarCategoriesWithProducts = Categories(c) });
        Post("/shop/googleplay/products", c => Verify(c, new() { json = c.Text("receipt"), signature = c.Text("signature") }));
        Get("/iap_rails/googleplay_process_orders", c => new AcknowledgedButUnconsumedAndroid
        {
            Transactions = [.. c.Save.Shop.registered.Select(receipt => new AcknowledgedButUnconsumedAndroid.Transaction { PayloadJson = receipt })],
        });
        Post("/iap_rails/googleplay_process_orders", Register);
        Get("/iap_rails/googleplay_payment_orders", c => new IapPaymentOrder { paymentOrders = [.. c.Save.Shop.keepsakes] });
        Post("/shop/birthday", c => SetBirthday(c, c.Number("birthday")));
    }

    static KeepsakeGoods GoodsOf(Call c) => c.Content.Record<KeepsakeGoods>();

    /// The player is informed, because all keepsakes expire.
    public static bool AreWaiting(Call c) => Waiting(c).Any();

    public static bool IsWaiting(Call c, int id) => GoodsOf(c).keepsakes.Find(keepsake => keepsake.id == id) is { } keepsake && IsWaiting(c, keepsake);

    /// The available keepsakes with their sections.
    public static IEnumerable<(int Category, IapProduct Product)> Waiting(Call c) =>
        GoodsOf(c).keepsakes.Where(keepsake => IsWaiting(c, keepsake))
            .Select(keepsake => (keepsake.categoryId, Shown(c, keepsake, OfferAt(c, keepsake, c.Now)!.Value)));

    static bool IsWaiting(Call c, KeepsakeGoods.Keepsake keepsake) => OfferAt(c, keepsake, c.Now) is { } offer && !IsTaken(c, keepsake, offer);

    static List<IapShopCategoriesWithProducts> Categories(Call c)
    {
        PersonalOffers.Begin(c);     // in case the player hasn't been on the home screen
        return
        [
            .. from keepsake in GoodsOf(c).keepsakes
                let offer = OfferAt(c, keepsake, c.Now)
                where offer != null
                group Shown(c, keepsake, offer.Value) by keepsake.categoryId into category
                select new IapShopCategoriesWithProducts { categoryId = category.Key, shopStarProducts = [.. category] },
        ];
    }

    static IapProduct Shown(Call c, KeepsakeGoods.Keepsake keepsake, (long From, long Until) offer) => new()
    {
        title = keepsake.title,
        description = keepsake.description,
        productId = $"{keepsake.id}",
        quantity = keepsake.quantity,
        additionalQuantity = keepsake.additionalQuantity,
        startAt = offer.From,
        endAt = offer.Until,
        totalCount = 1,
        boughtCount = IsTaken(c, keepsake, offer) ? 1 : 0,
        displaySaleIcon = keepsake.displaySaleIcon,
        isPackageDeal = keepsake.contents.Count > 0,
        iconType = keepsake.iconType,
        iconImagePath = keepsake.iconImagePath,
        contents = keepsake.contents,
    };

    /// The period around this time in which the keepsake can be taken once.
    static (long From, long Until)? OfferAt(Call c, KeepsakeGoods.Keepsake keepsake, long time)
    {
        int day = c.DayOf(time), founded = c.DayOf(c.Save.Login.founded);
        if (keepsake.individualSale != 0) return PersonalOffers.At(c, keepsake.individualSale, time);
        if (keepsake.firstDays > 0) return day < founded + keepsake.firstDays ? (c.Save.Login.founded, c.StartOf(founded + keepsake.firstDays)) : null;
        if (keepsake.birthMonth && DateOnly.FromDayNumber(day).Month != BirthMonthOf(c)) return null;
        return (c.StartOf(keepsake.reset.FirstDay(day)), c.StartOf(keepsake.reset.NextFirstDay(day)));
    }

    // The game saves midnight on the first day of the month, in the player's time zone.
    static int BirthMonthOf(Call c) =>
        c.Save.User.birthday is { isRegistered: true } birthday ? DateOnly.FromDayNumber(c.DayOf(birthday.date + TimeSpan.SecondsPerDay)).Month : 0;

    static bool IsTaken(Call c, KeepsakeGoods.Keepsake keepsake, (long From, long Until) offer) =>
        c.Save.Shop.keepsakes.Exists(order => order.productId == $"{keepsake.id}" && order.purchasedAt >= offer.From && order.purchasedAt < offer.Until);

    // If a purchase can never be delivered, this reason makes the store forget it.
    static object Verify(Call c, StoreReceipt.Payload payload)
    {
        var receipt = Read(c, payload);
        c.Save.Shop.registered.RemoveAll(other => GameJson.Read<StoreReceipt.Payload>(other)!.json == payload.json);
        if (GoodsOf(c).keepsakes.Find(keepsake => $"{keepsake.id}" == receipt.productId) is not { } keepsake
            || !long.TryParse(receipt.purchaseTime, CultureInfo.InvariantCulture, out long time) || time > c.Now
            || c.Save.Shop.keepsakes.Exists(order => order.orderId == receipt.orderId)
            || OfferAt(c, keepsake, time) is not { } offer || IsTaken(c, keepsake, offer)) return new Refusal(Reason.UsedReceipt);

        var (user, given) = (Club.Settled(c), new Given());
        (user.purchasedStar, user.freeStar) = (user.purchasedStar + keepsake.quantity, user.freeStar + keepsake.additionalQuantity);
        foreach (var content in keepsake.contents) Rewards.Give(c, content.giftableType, content.giftableId, content.amount, given);
        c.Save.Shop.keepsakes.Add(new()
        {
            orderId = receipt.orderId,
            productId = receipt.productId,
            purchasedAt = (int)time,
            currency = Currency,
            quantity = keepsake.quantity + keepsake.additionalQuantity,
        });
        return new IapVerifyReceiptResponse { user = user, characters = given.Characters, items = given.Items };
    }

    /// Registers the keepsake, so that it can be claimed later, also by another device.
    static void Register(Call c)
    {
        string payload = c.Text("receipt");
        var parts = new Fields(Encoding.UTF8.GetBytes(payload));
        Read(c, new() { json = parts.Text("json"), signature = parts.Text("signature") });
        if (!c.Save.Shop.registered.Contains(payload)) c.Save.Shop.registered.Add(payload);
    }

    static StoreReceipt Read(Call c, StoreReceipt.Payload payload)
    {
        using var store = ECDsa.Create();
        store.ImportSubjectPublicKeyInfo(Convert.FromBase64String(GoodsOf(c).storeKey), out _);
        byte[] signature = new byte[payload.signature.Length];
        Refusal.Unless(Convert.TryFromBase64String(payload.signature, signature, out int length)
            && store.VerifyData(Encoding.UTF8.GetBytes(payload.json), signature.AsSpan(0, length), HashAlgorithmName.SHA256), Reason.UsedReceipt);
        return GameJson.Read<StoreReceipt>(payload.json)!;
    }

    // The birthday can't be changed, because a keepsake depends on it.
    static void SetBirthday(Call c, long date)
    {
        var ages = c.Constants.iapRails.ageRange;
        int years = (c.Today - c.DayOf(date)) / 365;
        Refusal.Unless(date <= c.Now && years >= ages.minimum && years <= ages.maximum + 1, Reason.NotPossible);
        if (c.Save.User.birthday is not { isRegistered: true }) c.Save.User.birthday = new() { isRegistered = true, date = date };
    }
}
