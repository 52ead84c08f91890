namespace Quorvin.Model.Master;

[MasterTable("item_skip_tickets")]
public class ItemSkipTicket : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}
