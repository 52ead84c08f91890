namespace Quorvin.Model.Master;

/// A group of endings. Each of them reveals the nodes of the group.
[MasterTable("adventure_chart_node_ending_groups")]
public class AdventureChartNodeEndingGroup : MasterRecord
{
    public int groupId;
    public int endingId;
}

public class MasterAdventureChartNodeEndingGroupController : Table<AdventureChartNodeEndingGroup>
{
    RowIndex<int, AdventureChartNodeEndingGroup> Groups => field ??= new(this, row => row.groupId);

    public List<int> GetEndingIdsByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.endingId)];
}
