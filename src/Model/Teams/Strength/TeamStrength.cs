using Quorvin.Model;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.Order;

/// The strength of a line-up including its bonuses. All displays of a team's strength use this class.
public sealed record TeamStrength(TeamSkill Skill, TeamGradeScoreCalculator.Result Score)
{
    /// For cells of the player's own line-up. By default, uses the saved circles and crests.
    public static TeamStrength Of(List<TeamCharacter> cells, List<Skill>? captainSkills, List<BuddyAchievement>? buddyAchievements = null,
        List<Emblem>? emblems = null)
    {
        var skill = TeamSkillOracle.GetAffectTeamSkillInformation(cells);
        return new(skill, new TeamGradeScoreCalculator(new()
        {
            characters = [.. cells],
            teamSkill = skill,
            buddyAchievements = buddyAchievements ?? Player.BuddyAchievement.BuddyAchievementOrder,
            emblems = emblems ?? Player.Emblem.EmblemOrder,
            captainSkills = captainSkills,
        }).ResultDetail);
    }

    /// With this captain or, if she isn't in the team, with her successor.
    public static TeamStrength LedBy(ulong captainId, List<TeamCharacter> cells) =>
        Of(cells, LineUpDraft.GetCaptainSkills(cells, MyOrder.ChooseCaptain(cells, captainId)));

    /// Includes the effects of the fielders' form in a match.
    public int WithFormOf(List<TeamCharacter> cells) => Score.TotalScore + FormOf(cells);

    public static int FormOf(List<TeamCharacter> cells) => (int)MathF.Round(0.1f * cells
        .Where(cell => cell is { IsStartingMember: true, Character: not null })
        .Sum(cell => new StartingCalculator(cell).Score * (cell.Character!.FormInMatch - 1)));

    /// The strength of the members and the captain, without team bonuses.
    public static TeamStrength WithoutBonuses(IEnumerable<IScoreCalculableCharacter> members, List<Skill>? captainSkills = null) =>
        new(new(), new TeamGradeScoreCalculator(new() { characters = [.. members], captainSkills = captainSkills }).ResultDetail);
}
