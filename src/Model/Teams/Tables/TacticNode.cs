namespace Quorvin.Model.Master;

[MasterTable("tactic_nodes")]
public class TacticNode : MasterRecord
{
    public int tacticId;
    public string type = "";
    public int youthRank;
    public int pieceAmount;
    public int iconType;
    public int categoryId;
    public int priority;
}
