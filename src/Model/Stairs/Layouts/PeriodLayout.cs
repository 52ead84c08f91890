using System.Numerics;

namespace Quorvin.Scene.Stair;

/// Where the chapters of a period stand on the map of the year.
public sealed class PeriodLayout
{
    /// Places count from the upper left corner of the lane.
    public sealed class SymbolLayout
    {
        public uint id;
        public Vector2 position;
    }

    public sealed class ConnectorLayout
    {
        public uint fromSymbolId, toSymbolId;
        public Port fromPort = Port.Right, toPort = Port.Left;
    }

    public uint periodId;
    public List<uint> mainChapters = [], sideChapters = [];
    public uint startChapterId, endChapterId;
    public uint nextChapterId; // in the next period
    public float laneLength;
    public List<SymbolLayout> symbolLayout = [];
    public List<ConnectorLayout> connectorLayout = [];
}
