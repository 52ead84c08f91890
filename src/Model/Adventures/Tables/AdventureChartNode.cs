namespace Quorvin.Model.Master;

/// A story on the map of all that was walked. It comes to light with certain endings.
[MasterTable("adventure_chart_nodes")]
public class AdventureChartNode : MasterRecord
{
    public int adventureId;
    public int skitId;
    public int route;
    public int endingGroupId;
    public int nodeType;
    public int line; // its column
    public int orderInLine; // its row, from below; 3 is the middle

    public NodeType NodeType => (NodeType)nodeType;

    /// Where a junction leads.
    public int NextRoute => NodeType == NodeType.RouteChange
        && Manager.Master.AdventureChartNode.Get(Manager.Master.AdventureChartPath.GetFirstNextNodeId(id)) is { } next ? next.route : route;

    public IReadOnlyList<int> AllNextNodeIds => NodeType == NodeType.Ending ? [] : Manager.Master.AdventureChartPath.GetAllNextNodeIds(id);

    public IReadOnlyList<int> TriggerEndingIds => Manager.Master.AdventureChartNodeEndingGroup.GetEndingIdsByGroupId(endingGroupId);

    /// Stands for it while it is hidden.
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
