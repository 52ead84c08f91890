namespace Quorvin.Model.Master;

[MasterTable("item_skip_tickets")]
public class ItemSkipTicket : MasterRecord
{
    /// Works for matches and for story trainings.
    public const int Usual = 1000;

    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}
