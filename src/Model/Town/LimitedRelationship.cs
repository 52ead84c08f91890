using System.Text.Json.Serialization;

namespace Quorvin.TownMap.Data;

/// A way that is open for a time only.
public sealed class LimitedRelationship : Relationship
{
    public LimitedTransitionType limitedTransitionType;

    // On the clocks of the town, which are those of this machine.
    [JsonPropertyName("startAt")] public DateTime StartAt;
    [JsonPropertyName("endAt")] public DateTime EndAt;

    public bool IsValid => TimeManager.Now is var now && StartAt < now && now < EndAt;
}
