namespace Quorvin.Model.Master;

/// What an event story is played for, and the corner of the shop that takes it.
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
