/*
 * Pairs a character's id with a stage of tiredness, as JSON delivers them.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class CompetitionPitcherStatus
{
    [JsonPropertyName("userCharacterId")] public ulong UserCharacterId;
    [JsonPropertyName("tirednessStage")] public int TirednessStage;
}
