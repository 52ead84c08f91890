namespace Quorvin.Model.Master;

public class ItemRecoverItem : MasterRecord
{
    public string title = "";
    public string description = "";
    public int effectType;
    public int effectValue;
    public string overrideImagePath = "";
}

public class ItemRecoverItemContainer : ArrayContainer<ItemRecoverItem>;
