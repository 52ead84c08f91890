namespace Quorvin.Model.Master;

public class ItemSkipTicket : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}

public class ItemSkipTicketContainer : ArrayContainer<ItemSkipTicket>;
