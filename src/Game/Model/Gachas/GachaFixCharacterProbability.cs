/*
 * Holds chances by rarity name, and the characters of three rarities in separate lists. Those
 * lists may be null, while rarities starts empty.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// Who can come, by rarity.
public partial class GachaFixCharacterProbability
{
    public Dictionary<string, float> rarities = [];
    [JsonPropertyName("ssr")] public List<GachaCharacterProbability>? SsRareCharacters;
    [JsonPropertyName("sr")] public List<GachaCharacterProbability>? SRareCharacters;
    [JsonPropertyName("r")] public List<GachaCharacterProbability>? RareCharacters;
}
