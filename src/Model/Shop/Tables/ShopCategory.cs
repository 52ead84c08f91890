namespace Quorvin.Model.Master;

public class ShopCategory : MasterRecord
{
    public string title = "";
    public string description = "";
    public int scheduleId;
    public int priority;
    public string iconImagePath = "";
    public string bannerImagePath = "";
    public string spriteName = "";
}

public class ShopCategoryContainer : ArrayContainer<ShopCategory>;
