namespace Quorvin.Scene.TacticsTree;

/// The tactics board: a honeycomb in which every other row is shifted to the right, with lines between its cells.
public sealed class TacticsDataBase
{
    public record struct HexPosition
    {
        public int x, y;

        public readonly (int, int) Cell => (x, y);
    }

    public sealed class IconSpriteSetting
    {
        public int iconType;
        public string spriteName = "";
    }

    public sealed class TileColorSetting
    {
        public int categoryId;
        public string color = "";
    }

    public sealed class TacticsGraphNode
    {
        public int id;
        public HexPosition position;
    }

    /// A point that connects two lines. It is lit together with another node.
    public sealed class TacticsGraphRelayNode
    {
        public int id;
        public int correspondTacticId; // the id of that node
        public HexPosition position;
    }

    /// A line from a node or relay to the neighboring cell.
    public sealed class TacticsGraphEdge
    {
        public int nodeId, destinationId;
        public bool relayed;
        public LineDirection lineDirection;
    }

    public int totalRowCount, columnCountOfEvenRow, columnCountOfOddRow;

    /// Includes the empty cells around the others.
    public int instanceCountOfEvenRow, instanceCountOfOddRow;

    /// The index of the first used cell.
    public int useColumnOffset;

    public List<IconSpriteSetting> iconSetting = [];
    public List<TileColorSetting> tileSetting = [], headerColorSetting = [], headerDarkColorSetting = [];
    public HexPosition centerPosition;
    public List<TacticsGraphNode> graphNodes = [];
    public List<TacticsGraphRelayNode> graphRelayNodes = [];
    public List<TacticsGraphEdge> graphEdges = [];

    /// Tactics that occur at several nodes.
    public List<int> identicalLinkTacticIds = [];

    public int CellCount => RowLengths.Sum();

    /// The number of cells in each row, including empty ones.
    IEnumerable<int> RowLengths => Enumerable.Range(0, totalRowCount).Select(row => row % 2 == 0 ? instanceCountOfEvenRow : instanceCountOfOddRow);

    /// The cells with a name, by their index, row by row.
    public IEnumerable<((int Column, int Row) Cell, int Index)> Places()
    {
        int first = useColumnOffset;
        foreach (var (row, length) in RowLengths.Index())
        {
            for (int column = 0; column < (row % 2 == 0 ? columnCountOfEvenRow : columnCountOfOddRow); column++) yield return ((column, row), first + column);
            first += length;
        }
    }

    public Dictionary<(int, int), TacticsGraphNode> GetGraphNodesDictionary() => graphNodes.ToDictionary(node => node.position.Cell);
    public Dictionary<(int, int), TacticsGraphRelayNode> GetGraphRelayNodesDictionary() => graphRelayNodes.ToDictionary(relay => relay.position.Cell);
    public Dictionary<int, List<TacticsGraphEdge>> GetTacticsGraphEdge() =>
        graphEdges.GroupBy(edge => edge.nodeId).ToDictionary(edges => edges.Key, edges => edges.ToList());
    public Dictionary<int, string> GetIconSpriteSetting() => iconSetting.ToDictionary(setting => setting.iconType, setting => setting.spriteName);
    public Dictionary<int, string> GetTileColorSetting() => ColorsOf(tileSetting);
    public Dictionary<int, string> GetHeaderColorSetting() => ColorsOf(headerColorSetting);
    public Dictionary<int, string> GetHeaderDarkColorSetting() => ColorsOf(headerDarkColorSetting);

    static Dictionary<int, string> ColorsOf(List<TileColorSetting> settings) => settings.ToDictionary(setting => setting.categoryId, setting => setting.color);

    /// Removes unknown nodes and their lines.
    public void Keep(Predicate<int> isKnown)
    {
        graphNodes.RemoveAll(node => !isKnown(node.id));
        var nodes = graphNodes.Select(node => node.id).ToHashSet();
        graphRelayNodes.RemoveAll(relay => !nodes.Contains(relay.correspondTacticId)
            || !graphEdges.Exists(edge => edge.nodeId == relay.id && nodes.Contains(edge.destinationId)));
        var starts = nodes.Concat(graphRelayNodes.Select(relay => relay.id)).ToHashSet();
        graphEdges.RemoveAll(edge => !starts.Contains(edge.nodeId) || !nodes.Contains(edge.destinationId));
    }
}
