using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// What a tournament lets the player see of an opponent's team.
public class MaskOrder
{
    [JsonPropertyName("captainId")] public int CaptainId;
    [JsonPropertyName("teamGradeScore")] public int TeamGradeScore;
    [JsonPropertyName("isPvp")] public bool IsPvp;
    [JsonPropertyName("uniform")] public Uniform? Uniform;
    [JsonPropertyName("characters")] public List<MaskCharacter> Characters = [];
}
