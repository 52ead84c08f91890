namespace Quorvin.Model.Master;

public class ItemRankingTicket : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}

public class ItemRankingTicketContainer : ArrayContainer<ItemRankingTicket>;
