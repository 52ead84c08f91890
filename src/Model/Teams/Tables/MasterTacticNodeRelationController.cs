/*
 * Finds the links from a node to its parents through an index by nodeId. GetByNodeId gives just
 * the first link, so it isn't enough for a node with several parents.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTacticNodeRelationController : Table<TacticNodeRelation>
{
    RowIndex<int, TacticNodeRelation> Nodes => field ??= new(this, row => row.nodeId);

    public TacticNodeRelation? GetByNodeId(int nodeId) => Nodes.First(nodeId);

    /// One for each parent of the node.
    public IReadOnlyList<TacticNodeRelation> GetRecordsByNodeId(int nodeId) => Nodes.All(nodeId);
}
