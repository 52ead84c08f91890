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

    /// One for each line that leads to it.
    public IEnumerable<int> ParentNodeIds => Manager.Master.TacticNodeRelation.GetRecordsByNodeId(id).Select(relation => relation.parentNodeId);

    public bool AreParentsUnlocked(ICollection<int> unlockedNodeIds) => ParentNodeIds.All(unlockedNodeIds.Contains);
}
