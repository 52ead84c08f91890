namespace Quorvin.Model.Master;

public class ItemMedal : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
    public int availableDays;
    public int expireScheduleId;
}

public class ItemMedalContainer : ArrayContainer<ItemMedal>;
