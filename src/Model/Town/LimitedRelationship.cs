using System.Text.Json.Serialization;

namespace Quorvin.TownMap.Data;

/// A temporary connection between places.
public sealed class LimitedRelationship : Relationship
{
    public LimitedTransitionType limitedTransitionType;

    // In the local time of this machine.
    [JsonPropertyName("startAt")] public DateTime StartAt;
    [JsonPropertyName("endAt")] public DateTime EndAt;

    public bool IsValid => TimeManager.Now is var now && StartAt < now && now < EndAt;
}
