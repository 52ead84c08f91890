/*
 * Groups an opponent's fielder and pitcher values under their JSON names; either half may be null.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class MatchDetailBaseballStatus
{
    [JsonPropertyName("fielderStatus")] public MatchDetailFielderStatus? FielderStatus;
    [JsonPropertyName("pitcherStatus")] public MatchPitcherStatus? PitcherStatus;
}
