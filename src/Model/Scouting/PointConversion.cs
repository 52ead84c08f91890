namespace Quorvin.Model;

/// A card that can be exchanged for scouting ties.
public class PointConversion
{
    public uint id;
    public uint resourcePointId;
    public uint totalCount;
    public uint boughtCount;
    public uint resourceAmount;
    public int characterId;
    public int characterLevel;
    public int priority;
}
