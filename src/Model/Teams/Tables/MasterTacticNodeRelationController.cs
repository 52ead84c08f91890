using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("tactic_node_relations")]
public class MasterTacticNodeRelationController : SOTableController<TacticNodeRelation, TacticNodeRelationContainer>
{
    RowIndex<int, TacticNodeRelation> Nodes => field ??= new(this, row => row.nodeId);

    public TacticNodeRelation? GetByNodeId(int nodeId) => Nodes.First(nodeId);

    /// One for each parent of the node.
    public IReadOnlyList<TacticNodeRelation> GetRecordsByNodeId(int nodeId) => Nodes.All(nodeId);
}
