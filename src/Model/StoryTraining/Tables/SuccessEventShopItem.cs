namespace Quorvin.Model.Master;

/// The item that an event story's points are converted to, and the section of the exchange for it.
[MasterTable("success_event_shop_items")]
public class SuccessEventShopItem : MasterRecord
{
    public int successStoryId;
    public int giftableId;
    public string giftableType = "";
    public int shopCategoriesId;
}

public class MasterSuccessEventShopItemController : Table<SuccessEventShopItem>
{
    public SuccessEventShopItem? GetByStoryId(int storyId) => this.FirstOrDefault(row => row.successStoryId == storyId);
}
