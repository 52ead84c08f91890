namespace Quorvin.TownMap.Data;

/// A way from one place in town to another.
public class Relationship
{
    public int Id;
    public int ParentId; // 0 for the pins of the map

    public bool RootSpot => ParentId == 0;
}
