namespace Quorvin.TownMap.Data;

/// Which places in town belong together: one with a pin, and all that are reached from it.
public sealed class RelationshipLibrary : DataLibrary<RelationshipLibrary>, IDataLibrary
{
    public static string Path => "Map/Data/RelationshipLibrary";

    public List<Relationship> relationships = [];

    /// Includes the connections that are currently open.
    public static List<Relationship> Relationships => [.. I?.relationships ?? [], .. LimitedRelationshipLibrary.ValidRelationships];

    /// Includes the place itself.
    public static List<Relationship> GetChildren(int parentId) => Family(Relationships, parentId);

    /// All places that belong to the same pin, including that with the pin.
    public static List<Relationship> GetSameParents(int spotId) =>
        Relationships is var all && all.Find(way => way.Id == spotId) is { } own ? Family(all, own.ParentId) : [];

    /// The places that can be reached from here.
    public static List<Relationship> GetDestination(int spotId) => IsRootSpot(spotId) ? GetChildren(spotId) : GetSameParents(spotId);

    static bool IsRootSpot(int spotId) => Relationships.Find(way => way.Id == spotId)?.RootSpot == true;

    static List<Relationship> Family(List<Relationship> all, int parentId) =>
        [.. all.Where(way => way.ParentId == parentId || way.Id == parentId).OrderBy(way => way.Id)];
}
