using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// How the matches went that other schools came for.
public class VisitorGameConclusion
{
    [JsonPropertyName("visitorMatchCount")] public int VisitorMatchCount;
    [JsonPropertyName("visitorMatchWinCount")] public int VisitorMatchWinCount;
    [JsonPropertyName("visitorMatchLoseCount")] public int VisitorMatchLoseCount;
    [JsonPropertyName("changedPoint")] public int ChangedPoint;

    public int VisitorMatchDrawCount => VisitorMatchCount - VisitorMatchWinCount - VisitorMatchLoseCount;
}
