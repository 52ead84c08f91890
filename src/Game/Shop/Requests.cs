using Quorvin.Iap;

namespace Quorvin.Network;

/// <param name="birthday">Unix seconds.</param>
public class BirthdayTask(long birthday) : ApiTask(Post, "/shop/birthday")
{
    protected override void PrepareRequest() => AddRequestBody("birthday", birthday);
}

public class FetchAcknowledgedButUnconsumedTransactionsAndroidTask() : ApiTask<AcknowledgedButUnconsumedAndroid>(Get, "/iap_rails/googleplay_process_orders");

/// Loads the available keepsakes.
public class FetchAndroidProductsTask() : ApiTask<IapProductList>(Get, "/shop/googleplay/products");

public class IndividualTimingSaleHeldTask() : ApiTask<IndividualTimingSaleHeld>(Get, "/individual_sales")
{
    protected override void UpdateModel() => Player.IndividualTimingSaleHeld.Set(Answer);
}

/// Starts a personal offer, if the player's team is strong enough.
public class IndividualTimingSaleTask(int[] ids, int teamGradeScore) : ApiTask<IndividualTimingSale>(Post, "/individual_sales")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("individual_sale_ids", ids);
        AddRequestBody("team_grade_score", teamGradeScore);
    }
}

/// Loads the keepsakes that the player has received.
public class PaymentOrdersAndroidTask() : ApiTask<IapPaymentOrder>(Get, "/iap_rails/googleplay_payment_orders")
{
    protected override void UpdateModel() => Player.PaymentOrder.Set(Answer);
}

/// Loads the sections of the exchange.
public class ShopCategoriesTask() : ApiTask<ShopCategoriesModel>(Get, "/shop/categories");

/// Loads all products of the exchange.
public class ShopCategoriesWithProductsTask() : ApiTask<ShopCategoriesWithProductsModel>(Get, "/shop/products");

/// Exchanges something for a product. The caller subtracts the price from the player's items.
/// <param name="price">For one piece, as shown to the player.</param>
public class ShopProductsPurchaseTask(int categoryId, int productId, int amount, int price)
    : ApiTask<ShopProductsResponse>(Put, $"/shop/categories/{categoryId}/products/{productId}")
{
    /// Photos that are new or have more copies than before.
    public List<Model.MemorialPhoto> AddedPhotos { get; private set; } = [];

    public List<Character> Joined => Answer?.characters ?? [];

    protected override void PrepareRequest()
    {
        AddRequestBody("amount", amount);
        AddRequestBody("price", price);
    }

    protected override void UpdateModel()
    {
        if (Answer == null) return;
        Player.User.Set(new() { user = Answer.user });
        PlayerGiftReceiveNotifyResponse.ReceiveCharacters(Answer.characters);
        PlayerGiftReceiveNotifyResponse.ReceiveMaterials(Answer.materials);
        PlayerGiftReceiveNotifyResponse.ReceiveItems(Answer.items);
        Player.UserRanking.SetExpired();
        AddedPhotos = Player.MemorialPhoto.GetPhotosWithDiffAmount(Answer.memorialPhotos);
        PlayerGiftReceiveNotifyResponse.ReceiveMemorialPhotos(Answer.memorialPhotos);
        MarketingService.TrackEvent(string.Format(MarketingDefine.TrackEvent.ExecuteShopExchangeFormat, categoryId));
    }
}

/// Sends the store's receipt. The server checks it and adds the goods.
public class VerifyReceiptAndroidTask(IapTransactionBase transaction) : ApiTask<IapVerifyReceiptResponse>(Post, "/shop/googleplay/products")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("receipt", transaction.receipt);
        AddRequestBody("signature", transaction.signature);
        AddRequestBody("currency", transaction.currency);
        AddRequestBody("price", transaction.price);
        AddRequestBody("quantity", transaction.quantity);
    }

    protected override void UpdateModel()
    {
        if (Answer != null) Player.User.Set(new() { user = Answer.user });
    }
}
