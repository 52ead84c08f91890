using System.Text.Json.Serialization;

namespace Quorvin.Model;

public partial class CompetitionChampionUser : CompetitionUser
{
    [JsonPropertyName("competitionId")] public int CompetitionId;
    [JsonPropertyName("exhibitionAllow")] public bool ExhibitionAllow;
}
