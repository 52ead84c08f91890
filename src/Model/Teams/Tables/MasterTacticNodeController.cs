/*
 * Finds nodes of the tactics tree, either one by its id in a search through the rows or those of a
 * tactic through an index by tacticId.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTacticNodeController : Table<TacticNode>
{
    RowIndex<int, TacticNode> Tactics => field ??= new(this, row => row.tacticId);

    /// Only one that is not hidden.
    public TacticNode? GetByNodeId(int nodeId) => ObjectList.Find(node => node.id == nodeId);

    public IReadOnlyList<TacticNode> GetByTacticId(int tacticId) => Tactics.All(tacticId);
}
