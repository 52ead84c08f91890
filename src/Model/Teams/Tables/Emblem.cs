namespace Quorvin.Model.Master;

/// One rank of a crest for the team's board.
[MasterTable("emblems")]
public class Emblem : MasterRecord
{
    public int groupId;
    public int rank;
    public string title = "";
    public int skillId;
    public string shape = ""; // one digit for each place of the board, 1 where it lies

    public Skill? Skill => Manager.Master.Skill.Get(skillId);
    public int ShapeBinary => Convert.ToInt32(shape, 2);
    public EmblemCondition? Condition => Manager.Master.EmblemCondition.GetByEmblemId(id);
    public bool IsFulfilled => Condition is null or { IsFulfilled: true };
}

public class MasterEmblemController : Table<Emblem>
{
    RowIndex<int, Emblem> Groups => field ??= new(this, row => row.groupId);

    /// The ranks of one crest, in the table's order.
    public IReadOnlyList<Emblem> GetByGroupId(int groupId) => Groups.All(groupId);

    public Emblem? Get(int groupId, int rank) => GetByGroupId(groupId).FirstOrDefault(emblem => emblem.rank == rank);

    public List<int> NoConditionEmblemIds => [.. ObjectList.Where(emblem => emblem.Condition == null).Select(emblem => emblem.id)];
}
