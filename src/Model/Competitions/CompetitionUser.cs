/*
 * Describes a school by its user id, points, class, captain and uniform, as the common base of
 * opponents, ranked schools and champions. The fields hold the JSON values, while the properties
 * serve the school name interface and look up master data.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// Another school in the tournament.
public class CompetitionUser : PlayerExtension.IWithSchoolName
{
    [JsonPropertyName("userId")] public ulong UserId;
    [JsonPropertyName("point")] public int Point;
    [JsonPropertyName("competitionClassId")] public int CompetitionClassId;
    [JsonPropertyName("localId")] public int LocalId;
    [JsonPropertyName("captainProfileId")] public int CaptainId;
    [JsonPropertyName("schoolName")] public string UserSchoolName = "";
    [JsonPropertyName("schoolSuffix")] public int UserSchoolSuffix;
    [JsonPropertyName("uniform")] public Uniform? Uniform;

    public string SchoolName => UserSchoolName;
    public int SchoolSuffix => UserSchoolSuffix;
    public Master.Local? Local => Manager.Master.Local.Get(LocalId);
}
