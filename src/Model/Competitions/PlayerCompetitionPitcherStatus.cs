/*
 * Carries the player's pitcher statuses, filled from the JSON key characterPitcherStatuses.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class PlayerCompetitionPitcherStatus
{
    [JsonPropertyName("characterPitcherStatuses")] public List<CompetitionPitcherStatus> PitcherStatuses = [];
}
