/*
 * Holds a tournament as JSON delivers it, together with the player's status, which is excluded
 * from that JSON and set separately. The times and IsAggregated decide which phase applies,
 * LocalId tells whether the player takes part, and the ids lead to master data. Entry sets the
 * local id and a first status together, while Sync takes over newer values and leaves the status
 * alone.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A tournament, with the player's progress.
public partial class Competition
{
    [JsonPropertyName("id")] public int Id;
    /// <summary>
    /// The tournament is running only while this is later than the server's time, so 0 counts as
    /// over.
    /// </summary>
    [JsonPropertyName("endAt")] public long EndAt; // Unix seconds, like all times here; 0 when it was closed because the clock was ahead
    [JsonPropertyName("startAt")] public long StartAt;
    [JsonPropertyName("areaClassStartAt")] public long AreaClassStartAt;
    [JsonPropertyName("nationalClassStartAt")] public long NationalClassStartAt;
    /// <summary>
    /// Between the end and the moment this becomes true, the points count as unknown.
    /// </summary>
    [JsonPropertyName("isAggregated")] public bool IsAggregated;
    [JsonPropertyName("isReceivedResultReward")] public bool IsReceivedResultReward;
    [JsonPropertyName("localId")] public int LocalId; // 0 until the player has entered
    [JsonPropertyName("homeMatchCount")] public int HomeMatchCount;
    [JsonPropertyName("homeMatchCountForMatchTimesRewards")] public int HomeMatchCountForMatchTimesRewards;
    [JsonPropertyName("homeMatchWinCount")] public int HomeMatchWinCount;
    [JsonPropertyName("homeMatchLoseCount")] public int HomeMatchLoseCount;
    [JsonPropertyName("visitorMatchCount")] public int VisitorMatchCount;
    [JsonPropertyName("visitorMatchWinCount")] public int VisitorMatchWinCount;
    [JsonPropertyName("visitorMatchLoseCount")] public int VisitorMatchLoseCount;

    /// Null until the player has entered and the status was loaded.
    [JsonIgnore] public CompetitionStatus? Status { get; set; }

    public Master.Competition? MasterModel => Manager.Master.Competition.Get(Id);
    public Master.Local? Local => Manager.Master.Local.Get(LocalId);
    /// <summary>
    /// The area depends on the mapping group of this tournament as well as on the local id. Null
    /// without a master record.
    /// </summary>
    public Master.CompetitionArea? Area =>
        MasterModel is { } master ? Manager.Master.CompetitionAreaMapping.GetArea(master.competitionAreaMappingGroupId, LocalId) : null;

    /// The name of a stage of the tournament.
    public string TitleOf(CompetitionRankingType stage) => stage switch
    {
        CompetitionRankingType.Local => Localize.I.Format("CompetitionTitleFormat", Local?.title),
        CompetitionRankingType.Area => Localize.I.Format("CompetitionTitleFormat", Area?.title),
        _ => Localize.I.Get("CompetitionTitle"),
    };

    public bool Entered => LocalId != 0;
    /// <summary>
    /// Unknown points give 0 here, just like a real score of 0. PointString tells them apart, as it
    /// shows "-" for unknown ones.
    /// </summary>
    public int Point => KnownStatus?.Point ?? 0;
    public string PointString => KnownStatus is { } status ? CompetitionMatch.FormatPoint(status.Point, withSign: false) : "-";

    // The points are unknown while they are being counted.
    CompetitionStatus? KnownStatus => InAggregating ? null : Status;

    /// <summary>
    /// A wrong id or an existing status is only logged, and nothing changes. Otherwise a status is
    /// made from the given values. Its ranks and best class id stay 0 until a loaded status
    /// replaces it.
    /// </summary>
    public void Entry(int competitionId, int localId, int point, int classId)
    {
        if (competitionId != Id) Log.Error("This is another tournament than the one to enter");
        else if (Status != null) Log.Error("The tournament is entered already");
        else (LocalId, Status) = (localId, new() { CompetitionClassId = classId, Point = point });
    }

    /// Applies everything that may have changed, except for the status.
    public void Sync(Competition other)
    {
        (StartAt, AreaClassStartAt, NationalClassStartAt, EndAt) = (other.StartAt, other.AreaClassStartAt, other.NationalClassStartAt, other.EndAt);
        (IsAggregated, IsReceivedResultReward, LocalId) = (other.IsAggregated, other.IsReceivedResultReward, other.LocalId);
        (HomeMatchCount, HomeMatchCountForMatchTimesRewards, HomeMatchWinCount, HomeMatchLoseCount) =
            (other.HomeMatchCount, other.HomeMatchCountForMatchTimesRewards, other.HomeMatchWinCount, other.HomeMatchLoseCount);
        (VisitorMatchCount, VisitorMatchWinCount, VisitorMatchLoseCount) =
            (other.VisitorMatchCount, other.VisitorMatchWinCount, other.VisitorMatchLoseCount);
    }
}
