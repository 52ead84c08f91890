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

    /// One for each line to it.
    public IEnumerable<int> ParentNodeIds => Manager.Master.TacticNodeRelation.GetRecordsByNodeId(id).Select(relation => relation.parentNodeId);

    public bool AreParentsUnlocked(ICollection<int> unlockedNodeIds) => ParentNodeIds.All(unlockedNodeIds.Contains);
}

public class MasterTacticNodeController : Table<TacticNode>
{
    RowIndex<int, TacticNode> Tactics => field ??= new(this, row => row.tacticId);

    /// Ignores hidden nodes.
    public TacticNode? GetByNodeId(int nodeId) => ObjectList.Find(node => node.id == nodeId);

    public IReadOnlyList<TacticNode> GetByTacticId(int tacticId) => Tactics.All(tacticId);

    /// The tactics that a school can unlock after rising from one rank to the other, without improvements of others.
    public IEnumerable<Tactic> GetNewTactics(int rankBefore, int rankAfter) =>
        this.Where(node => node.youthRank > rankBefore && node.youthRank <= rankAfter).OrderBy(node => node.youthRank)
            .Select(node => Manager.Master.Tactic.Get(node.tacticId)).OfType<Tactic>().Where(tactic => tactic.level <= 1);
}
