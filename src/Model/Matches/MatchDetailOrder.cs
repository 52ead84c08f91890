/*
 * Describes an opposing team and reckons its grade. CalculateTeamGradePoint runs the calculator
 * over the members, stores the total and its three parts in this object and returns the total.
 * Until it is called, those fields hold what was loaded into them, or 0.
 */
using System.Text.Json.Serialization;
using Quorvin.Match;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// The line-up and bench of an opponent.
public class MatchDetailOrder
{
    public List<MatchDetailCharacter> characters = [];
    public ulong captainId;
    public int teamGradeScore;
    public List<Emblem> emblems = [];
    public List<BuddyAchievement> buddyAchievements = [];
    public int[] captainSkills = [];
    public MatchDetailTeamSkill? teamSkill;
    public bool isPvp; // the team belongs to a real player

    /// The mode of the match.
    [JsonIgnore] public MatchCommon.MatchType matchType { get; set; } = MatchCommon.MatchType.Main;

    [JsonPropertyName("totalStatusValue")] public int TotalStatusValue;
    [JsonPropertyName("statusEvaluateValue")] public int StatusEvaluateValue;
    [JsonPropertyName("inbornSkillEvaluateValue")] public int InbornSkillEvaluateValue;
    [JsonPropertyName("skillEvaluateValue")] public int SkillEvaluateValue;

    /// <summary>
    /// Null if no member has the captain's id.
    /// </summary>
    public MatchDetailCharacter? GetCaptain() => characters.Find(member => member.id == captainId);

    public int CalculateTeamGradePoint()
    {
        // Entries with a characterId of 0 are left out of both the team skill and the score.
        var members = characters.FindAll(member => member.characterId != 0);
        // The team skill is worked out from the members here, not taken from the teamSkill field.
        // The captain's skills are known by id only, so each is wrapped in a Skill.
        var result = new TeamGradeScoreCalculator(new()
        {
            characters = [.. members],
            teamSkill = TeamSkill.TeamSkillOracle.GetAffectTeamSkillInformation(members),
            buddyAchievements = buddyAchievements,
            emblems = emblems,
            captainSkills = [.. captainSkills.Select(id => new Skill { skillId = id })],
        }).ResultDetail;
        (TotalStatusValue, StatusEvaluateValue, InbornSkillEvaluateValue, SkillEvaluateValue) =
            (result.TotalScore, result.StatusScore, result.InbornSkillScore, result.AvailableSkillScore);
        return TotalStatusValue;
    }
}
