/*
 * Describes an opponent's team for a match: its characters, captain, emblems, buddy achievements
 * and scores. teamSkill may be null.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The line-up and bench of an opponent.
public partial class MatchDetailOrder
{
    public List<MatchDetailCharacter> characters = [];
    public ulong captainId;
    public int teamGradeScore;
    public List<Emblem> emblems = [];
    public List<BuddyAchievement> buddyAchievements = [];
    public int[] captainSkills = [];
    public MatchDetailTeamSkill? teamSkill;
    public bool isPvp; // of a real player
    /// <summary>
    /// The attribute fixes the camel-case JSON name, which differs from the C# name here and in the
    /// three fields below.
    /// </summary>
    [JsonPropertyName("totalStatusValue")] public int TotalStatusValue;
    [JsonPropertyName("statusEvaluateValue")] public int StatusEvaluateValue;
    [JsonPropertyName("inbornSkillEvaluateValue")] public int InbornSkillEvaluateValue;
    [JsonPropertyName("skillEvaluateValue")] public int SkillEvaluateValue;
}
