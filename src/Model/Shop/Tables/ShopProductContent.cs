namespace Quorvin.Model.Master;

public class ShopProductContent : MasterRecord
{
    public int productId;
    public string title = "";
    public int giftableId;
    public string giftableType = "";
    public int amount;
    public int characterLevel;
}

public class ShopProductContentContainer : ArrayContainer<ShopProductContent>;
