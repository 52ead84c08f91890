using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The result of a match. Each mode has its own member.
public class MatchGameSetContent
{
    [JsonPropertyName("user")] public User? User;
    [JsonPropertyName("result")] public MatchResult? Result;
    [JsonPropertyName("rankingResult")] public RankingResult? RankingResult;
    [JsonPropertyName("competitionResult")] public CompetitionResult? CompetitionResult;
    [JsonPropertyName("leagueMatchResult")] public LeagueMatchResult? LeagueMatchResult;
    [JsonPropertyName("adventureResult")] public AdventureResult? AdventureResult;
    [JsonPropertyName("scarecrowResult")] public ScarecrowResult? ScarecrowResult;
}
