using Quorvin.Scene;

namespace Quorvin.TownMap.Data;

/// What a girl says at some place in town, at some time of the day.
public sealed record MobSerif
{
    /// One of the faces that the lines number.
    public const int Laughing = 1;

    public int id;
    public int profileId;
    public string serifBeforeTap = "";
    public string serifAfterTap = "";
    public int facialBeforeTap;
    public int facialAfterTap;
    public int motion;
    public int location;
    public int positionId; // 0: anywhere
    public TimePeriod timePeriod;
    public int costume;
    public bool obsolete;

    public TownMapSpotData? SpotData => TownMapSpotLibrary.GetById(location);

    /// Nobody stands where one can't go at present.
    public bool SpawnEnable => IsLimited || !LimitedRelationshipLibrary.Relationships.Exists(way => way.Id == location);

    /// She stands where one can go for a time only.
    public bool IsLimited => LimitedRelationshipLibrary.Relationships.Exists(way => way.Id == location && way.IsValid);
}
