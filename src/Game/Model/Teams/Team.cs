/*
 * Holds the cells of a line-up and its captain's id; the list starts empty, not null.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The line-up that the server keeps.
public partial class Team
{
    [JsonPropertyName("characters")] public List<TeamCharacter> Characters = [];
    [JsonPropertyName("captainId")] public ulong CaptainId;
    [JsonPropertyName("availableBench")] public int AvailableBench;
}
