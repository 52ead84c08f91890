namespace Quorvin.Model.Master;

public class ItemGachaTicket : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
    public int availableDays;
    public int expireScheduleId;
}

public class ItemGachaTicketContainer : ArrayContainer<ItemGachaTicket>;
