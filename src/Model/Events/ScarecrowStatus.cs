namespace Quorvin.Model;

public partial class ScarecrowStatus
{
    public uint id;
    public long gameStartAt;
    public long gameEndAt;
    public bool isAggregated;
}
