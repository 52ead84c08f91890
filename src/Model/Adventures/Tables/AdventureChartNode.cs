namespace Quorvin.Model.Master;

/// A story on the chart of all routes. It is revealed by certain endings.
[MasterTable("adventure_chart_nodes")]
public class AdventureChartNode : MasterRecord
{
    public int adventureId;
    public int skitId;
    public int route;
    public int endingGroupId;
    public int nodeType;
    public int line; // its column
    public int orderInLine; // its row from the bottom; 3 is the middle

    public NodeType NodeType => (NodeType)nodeType;

    /// The direction of a junction.
    public int NextRoute => NodeType == NodeType.RouteChange
        && Manager.Master.AdventureChartNode.Get(Manager.Master.AdventureChartPath.GetFirstNextNodeId(id)) is { } next ? next.route : route;

    public IReadOnlyList<int> AllNextNodeIds => NodeType == NodeType.Ending ? [] : Manager.Master.AdventureChartPath.GetAllNextNodeIds(id);

    public IReadOnlyList<int> TriggerEndingIds => Manager.Master.AdventureChartNodeEndingGroup.GetEndingIdsByGroupId(endingGroupId);

    /// A placeholder while the node is hidden.
    public AdventureChartNode CreateDummyNode() => new()
    {
        id = id, adventureId = adventureId, line = line, orderInLine = orderInLine, nodeType = (int)NodeType.Blank,
    };
}

public enum NodeType { Blank = -1, Event, Ending, RouteChange }

public class MasterAdventureChartNodeController : Table<AdventureChartNode>
{
    RowIndex<int, AdventureChartNode> Adventures => field ??= new(this, row => row.adventureId);

    public IReadOnlyList<AdventureChartNode> GetChartByAdventureId(int adventureId) => Adventures.All(adventureId);
}
