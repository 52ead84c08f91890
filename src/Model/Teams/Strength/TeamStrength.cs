using Quorvin.Model;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.Order;

/// What a line-up is worth: the bonuses that it earns together, and its points with them. Whoever shows a team's strength takes it from here.
public sealed record TeamStrength(TeamSkill Skill, TeamGradeScoreCalculator.Result Score)
{
    /// Of cells of the player's own line-up.
    public static TeamStrength Of(List<TeamCharacter> cells, List<Skill>? captainSkills)
    {
        var skill = TeamSkillOracle.GetAffectTeamSkillInformation(cells);
        return new(skill, new TeamGradeScoreCalculator(new()
        {
            characters = [.. cells],
            teamSkill = skill,
            buddyAchievements = Player.BuddyAchievement.BuddyAchievementOrder,
            emblems = Player.Emblem.EmblemOrder,
            captainSkills = captainSkills,
        }).ResultDetail);
    }
}
