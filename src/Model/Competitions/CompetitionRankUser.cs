/*
 * Adds a rank to a school's entry; an empty entry has rank 0.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class CompetitionRankUser : CompetitionUser
{
    [JsonPropertyName("rank")] public int Rank;
}
