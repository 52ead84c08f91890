using System.Text.Json.Serialization;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// The saved line-up.
public class Team
{
    [JsonPropertyName("characters")] public List<TeamCharacter> Characters = [];
    [JsonPropertyName("captainId")] public ulong CaptainId;
    [JsonPropertyName("availableBench")] public int AvailableBench;

    public Character? Captain => Player.Character.GetCharacterById(CaptainId);

    /// The points that the cards in the line-up add in the current tournament.
    public int PointCorrection => Player.Competition.CurrentCompetition is { } competition
        ? Manager.Master.CompetitionPointAdjustmentCharacter.GetPointAdjustById(competition.Id)
            .Where(row => Characters.Exists(cell => cell.Character?.characterId == row.characterId)).Sum(row => row.point)
        : 0;

    public List<Skill> GetCaptainSkills() =>
        Captain is { } captain && Player.CharacterProfiles.GetByProfileId(captain.CharacterProfileId) is { } profile ? [.. profile.CaptainSkills] : [];

    public List<TeamCharacter> GetStartingMembers() => [.. Characters.Where(cell => !cell.IsBenchMember).OrderBy(cell => cell.battingOrder)];

    public List<TeamCharacter> GetBenchMembers() => [.. Characters.Where(cell => cell.IsBenchMember).OrderBy(cell => cell.battingOrder)];

    public TeamCharacter? GetCharacterByPositionIndex(Position.Index index) => Characters.Find(cell => cell.Position == index);

    /// A copy for editing, with a cell for every place. Cells of missing cards are empty.
    public MyOrder CreateMyOrder() => new(Characters.Completed(), CaptainId);
}
