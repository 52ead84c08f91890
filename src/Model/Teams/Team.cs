using System.Text.Json.Serialization;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// The line-up that the server keeps.
public class Team
{
    [JsonPropertyName("characters")] public List<TeamCharacter> Characters = [];
    [JsonPropertyName("captainId")] public ulong CaptainId;
    [JsonPropertyName("availableBench")] public int AvailableBench;

    public Character? Captain => Player.Character.GetCharacterById(CaptainId);

    /// What the cards in the line-up are worth in the tournament that is on.
    public int PointCorrection => Player.Competition.CurrentCompetition is { } competition
        ? Manager.Master.CompetitionPointAdjustmentCharacter.GetPointAdjustById(competition.Id)
            .Where(row => Characters.Exists(cell => cell.Character?.characterId == row.characterId)).Sum(row => row.point)
        : 0;

    public List<Skill> GetCaptainSkills() =>
        Captain is { } captain && Player.CharacterProfiles.GetByProfileId(captain.CharacterProfileId) is { } profile ? [.. profile.CaptainSkills] : [];

    public List<TeamCharacter> GetStartingMembers() => [.. Characters.Where(cell => !cell.IsBenchMember).OrderBy(cell => cell.battingOrder)];

    public List<TeamCharacter> GetBenchMembers() => [.. Characters.Where(cell => cell.IsBenchMember).OrderBy(cell => cell.battingOrder)];

    public TeamCharacter? GetCharacterByPositionIndex(Position.Index index) => Characters.Find(cell => cell.Position == index);

    /// A copy to edit, with a cell for every place. Cards that have gone leave theirs empty.
    public MyOrder CreateMyOrder() => new(Characters.Completed(), CaptainId);
}
