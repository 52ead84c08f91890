using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The outcome of a match. Each mode adds its own part.
public partial class MatchGameSetContent
{
    [JsonPropertyName("user")] public User? User;
    [JsonPropertyName("result")] public MatchResult? Result;
}
