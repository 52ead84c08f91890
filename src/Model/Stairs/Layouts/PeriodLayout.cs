using System.Numerics;

namespace Quorvin.Scene.Stair;

/// The positions of a period's chapters on the map of the year.
public sealed class PeriodLayout
{
    /// Positions are relative to the upper left corner of the map.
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
