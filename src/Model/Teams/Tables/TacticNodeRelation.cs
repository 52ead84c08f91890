/*
 * Links a node of the tactics tree to one parent, so a node with two parents has two rows.
 * TacticNode reads them by nodeId to check whether its parents are unlocked.
 */
namespace Quorvin.Model.Master;

[MasterTable("tactic_node_relations")]
public class TacticNodeRelation : MasterRecord
{
    public int nodeId;
    public int parentNodeId;
}

public class MasterTacticNodeRelationController : Table<TacticNodeRelation>
{
    RowIndex<int, TacticNodeRelation> Nodes => field ??= new(this, row => row.nodeId);

    /// One for each parent of the node.
    public IReadOnlyList<TacticNodeRelation> GetRecordsByNodeId(int nodeId) => Nodes.All(nodeId);
}
