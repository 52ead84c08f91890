using Quorvin.Model;

namespace Quorvin.Network;

/// Exchanges so many of a product. The price is taken off by who asked.
public class ShopProductsPurchaseTask(int categoryId, int productId, int amount) : ApiTask<ShopProductsResponse>(Put, $"/shop/categories/{categoryId}/products/{productId}")
{
    /// Photos that are new, or more than before.
    public List<Model.MemorialPhoto> AddedPhotos { get; private set; } = [];

    protected override void PrepareRequest() => AddRequestBody("amount", amount);

    protected override void UpdateModel()
    {
        if (Answer == null) return;
        Player.User.Set(new() { user = Answer.user });
        PlayerGiftReceiveNotifyResponse.ReceiveCharacters(Answer.characters);
        PlayerGiftReceiveNotifyResponse.ReceiveMaterials(Answer.materials);
        PlayerGiftReceiveNotifyResponse.ReceiveItems(Answer.items);
        AddedPhotos = Player.MemorialPhoto.GetPhotosWithDiffAmount(Answer.memorialPhotos);
        PlayerGiftReceiveNotifyResponse.ReceiveMemorialPhotos(Answer.memorialPhotos);
        MarketingService.TrackEvent($"購買部_【完了】アイテム交換_カテゴリID:{categoryId}");
    }
}
