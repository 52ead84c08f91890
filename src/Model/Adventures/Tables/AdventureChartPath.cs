/*
 * Stores the directed connections of the chart, from a left node to a right one, and finds the
 * successors of a node.
 */
namespace Quorvin.Model.Master;

[MasterTable("adventure_chart_paths")]
public class AdventureChartPath : MasterRecord
{
    public int leftNodeId;
    public int rightNodeId;
}

public class MasterAdventureChartPathController : Table<AdventureChartPath>
{
    RowIndex<int, AdventureChartPath> Nodes => field ??= new(this, row => row.leftNodeId);

    /// <summary>
    /// 0 when no path leaves the node.
    /// </summary>
    public int GetFirstNextNodeId(int nodeId) => Nodes.First(nodeId)?.rightNodeId ?? 0;

    public List<int> GetAllNextNodeIds(int nodeId) => [.. Nodes.All(nodeId).Select(path => path.rightNodeId)];
}
