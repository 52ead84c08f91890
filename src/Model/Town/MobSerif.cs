using Quorvin.Scene;

namespace Quorvin.TownMap.Data;

/// A girl's line for a place in town and a time of day.
public sealed record MobSerif
{
    /// One of the numbered faces.
    public const int Laughing = 1;

    public int id;
    public int profileId;
    public string serifBeforeTap = "";
    public string serifAfterTap = "";
    public int facialBeforeTap;
    public int facialAfterTap;
    public int motion;
    public int location;
    public int positionId; // 0 for any position
    public TimePeriod timePeriod;
    public int costume;
    public bool obsolete;

    public TownMapSpotData? SpotData => TownMapSpotLibrary.GetById(location);

    /// False while the place is closed.
    public bool SpawnEnable => IsLimited || !LimitedRelationshipLibrary.Relationships.Exists(way => way.Id == location);

    /// The place is temporary.
    public bool IsLimited => LimitedRelationshipLibrary.Relationships.Exists(way => way.Id == location && way.IsValid);
}
