using Quorvin.Scene;

namespace Quorvin.TownMap.Data;

/// The connections by train. The build generates their dates for several years.
public sealed class LimitedRelationshipLibrary : DataLibrary<LimitedRelationshipLibrary>, IDataLibrary
{
    public static string Path => "Map/Data/LimitedRelationshipLibrary";

    public List<LimitedRelationship> relationships = [];

    public static List<LimitedRelationship> Relationships => I?.relationships ?? [];
    public static List<LimitedRelationship> ValidRelationships => Relationships.FindAll(way => way.IsValid);

    /// <param name="parentId">Null for anywhere in town.</param>
    public static bool LimitedSpotAccessible(int? parentId = null) =>
        ValidRelationships.Exists(way => (parentId == null || way.ParentId == parentId) && TownMapSpotLibrary.GetById(way.Id)?.Accessible == true);
}
