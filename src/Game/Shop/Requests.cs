using Quorvin.Iap;

namespace Quorvin.Network;

/// <param name="birthday">Unix seconds.</param>
public class BirthdayTask(long birthday) : ApiTask(Post, "/shop/birthday")
{
    protected override void PrepareRequest() => AddRequestBody("birthday", birthday);
}

public class FetchAcknowledgedButUnconsumedTransactionsAndroidTask() : ApiTask<AcknowledgedButUnconsumedAndroid>(Get, "/iap_rails/googleplay_process_orders");

/// The keepsakes on offer.
public class FetchAndroidProductsTask() : ApiTask<IapProductList>(Get, "/shop/googleplay/products");

public class IndividualTimingSaleHeldTask() : ApiTask<IndividualTimingSaleHeld>(Get, "/individual_sales")
{
    protected override void UpdateModel() => Player.IndividualTimingSaleHeld.Set(Answer);
}

/// Begins an offer for this player alone, if her team is strong enough for one.
public class IndividualTimingSaleTask(int[] ids, int teamGradeScore) : ApiTask<IndividualTimingSale>(Post, "/individual_sales")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("individual_sale_ids", ids);
        AddRequestBody("team_grade_score", teamGradeScore);
    }
}

/// The keepsakes that the player has had.
public class PaymentOrdersAndroidTask() : ApiTask<IapPaymentOrder>(Get, "/iap_rails/googleplay_payment_orders")
{
    protected override void UpdateModel() => Player.PaymentOrder.Set(Answer);
}

/// The parts of the exchange.
public class ShopCategoriesTask() : ApiTask<ShopCategoriesModel>(Get, "/shop/categories");

/// Everything that can be exchanged.
public class ShopCategoriesWithProductsTask() : ApiTask<ShopCategoriesWithProductsModel>(Get, "/shop/products");

/// Exchanges something for a product. The caller takes the price off the player's data.
/// <param name="price">For one piece, as the player has seen it.</param>
public class ShopProductsPurchaseTask(int categoryId, int productId, int amount, int price)
    : ApiTask<ShopProductsResponse>(Put, $"/shop/categories/{categoryId}/products/{productId}")
{
    /// Photos that are new, or more than before.
    public List<Model.MemorialPhoto> AddedPhotos { get; private set; } = [];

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

/// Sends the store's receipt, for which the server gives the goods.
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
