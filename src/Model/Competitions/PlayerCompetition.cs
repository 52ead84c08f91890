/*
 * Wraps the list of tournaments that PlayerCompetitionController caches and merges.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class PlayerCompetition
{
    [JsonPropertyName("competitions")] public List<Competition> Competitions = [];
}
