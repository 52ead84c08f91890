namespace Quorvin.TownMap.Data;

/// A connection from one place in town to another.
public class Relationship
{
    public int Id;
    public int ParentId; // 0 for places with a pin on the map

    public bool RootSpot => ParentId == 0;
}
