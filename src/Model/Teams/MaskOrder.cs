using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The visible data about an opponent's team in a tournament.
public class MaskOrder
{
    [JsonPropertyName("captainId")] public int CaptainId;
    [JsonPropertyName("teamGradeScore")] public int TeamGradeScore;
    [JsonPropertyName("isPvp")] public bool IsPvp;
    [JsonPropertyName("uniform")] public Uniform? Uniform;
    [JsonPropertyName("characters")] public List<MaskCharacter> Characters = [];
}
