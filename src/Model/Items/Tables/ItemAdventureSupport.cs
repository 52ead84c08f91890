namespace Quorvin.Model.Master;

public class ItemAdventureSupport : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
    public int availableDays;
    public int expireScheduleId;
    public int adventureSupportEffectId;
}

public class ItemAdventureSupportContainer : ArrayContainer<ItemAdventureSupport>;
