/*
 * Adds to a school's entry the tournament it won, whose master record is looked up on each access.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class CompetitionChampionUser : CompetitionUser
{
    [JsonPropertyName("competitionId")] public int CompetitionId;
    [JsonPropertyName("exhibitionAllow")] public bool ExhibitionAllow;

    public Master.Competition? Competition => Manager.Master.Competition.Get(CompetitionId);
}
