/*
 * Carries the points, class and ranks after a match, as JSON delivers them. The class is kept as
 * an id and looked up in the master data on each access, so it can be null.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The player's place in the tournament after a match.
public class CompetitionResult
{
    [JsonPropertyName("changedPoint")] public int ChangedPoint;
    [JsonPropertyName("point")] public int Point;
    [JsonPropertyName("pointForNextClass")] public int PointForNextClass;
    [JsonPropertyName("competitionClassId")] public int CompetitionClassId;
    [JsonPropertyName("localRank")] public int LocalRank;
    [JsonPropertyName("areaRank")] public int AreaRank;
    [JsonPropertyName("nationalRank")] public int NationalRank;

    public Master.CompetitionClass? CompetitionClass => Manager.Master.CompetitionClass.Get(CompetitionClassId);
}
