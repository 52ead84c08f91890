using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A tournament, and how the player fares in it.
public partial class Competition
{
    [JsonPropertyName("id")] public int Id;
    [JsonPropertyName("endAt")] public long EndAt; // Unix seconds, as all times here; 0 when a clock that was ahead has ended it
    [JsonPropertyName("startAt")] public long StartAt;
    [JsonPropertyName("areaClassStartAt")] public long AreaClassStartAt;
    [JsonPropertyName("nationalClassStartAt")] public long NationalClassStartAt;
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

    /// None until the player has entered and asked for it.
    [JsonIgnore] public CompetitionStatus? Status { get; set; }

    public Master.Competition? MasterModel => Manager.Master.Competition.Get(Id);
    public Master.Local? Local => Manager.Master.Local.Get(LocalId);
    public Master.CompetitionArea? Area =>
        MasterModel is { } master ? Manager.Master.CompetitionAreaMapping.GetArea(master.competitionAreaMappingGroupId, LocalId) : null;

    /// What the tournament is called at a stage of it.
    public string TitleOf(CompetitionRankingType stage) => stage switch
    {
        CompetitionRankingType.Local => Localize.I.Format("CompetitionTitleFormat", Local?.title),
        CompetitionRankingType.Area => Localize.I.Format("CompetitionTitleFormat", Area?.title),
        _ => Localize.I.Get("CompetitionTitle"),
    };

    public bool Entered => LocalId != 0;
    public int Point => KnownStatus?.Point ?? 0;
    public string PointString => KnownStatus is { } status ? CompetitionMatch.FormatPoint(status.Point, withSign: false) : "-";

    // Nobody knows the points while they are counted.
    CompetitionStatus? KnownStatus => InAggregating ? null : Status;

    public void Entry(int competitionId, int localId, int point, int classId)
    {
        if (competitionId != Id) Log.Error("This is another tournament than the one to enter");
        else if (Status != null) Log.Error("The tournament is entered already");
        else (LocalId, Status) = (localId, new() { CompetitionClassId = classId, Point = point });
    }

    /// Takes over what may have changed. The status stays.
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
