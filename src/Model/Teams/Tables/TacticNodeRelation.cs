namespace Quorvin.Model.Master;

[MasterTable("tactic_node_relations")]
public class TacticNodeRelation : MasterRecord
{
    public int nodeId;
    public int parentNodeId;
}
