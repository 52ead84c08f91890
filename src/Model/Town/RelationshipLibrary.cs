namespace Quorvin.TownMap.Data;

/// Which places of the town lie beside each other: a pin and all that belongs to it.
public sealed class RelationshipLibrary : DataLibrary<RelationshipLibrary>, IDataLibrary
{
    public static string Path => "Map/Data/RelationshipLibrary";

    public List<Relationship> relationships = [];

    /// With the ways that are open at present.
    public static List<Relationship> Relationships => [.. I?.relationships ?? [], .. LimitedRelationshipLibrary.ValidRelationships];

    /// The place itself is among them.
    public static List<Relationship> GetChildren(int parentId) => Family(Relationships, parentId);

    /// All that belong to the same place as this one, and that place itself.
    public static List<Relationship> GetSameParents(int spotId) =>
        Relationships is var all && all.Find(way => way.Id == spotId) is { } own ? Family(all, own.ParentId) : [];

    /// Where one can go on from a place.
    public static List<Relationship> GetDestination(int spotId) => IsRootSpot(spotId) ? GetChildren(spotId) : GetSameParents(spotId);

    static bool IsRootSpot(int spotId) => Relationships.Find(way => way.Id == spotId)?.RootSpot == true;

    static List<Relationship> Family(List<Relationship> all, int parentId) =>
        [.. all.Where(way => way.ParentId == parentId || way.Id == parentId).OrderBy(way => way.Id)];
}
