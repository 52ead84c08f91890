using Quorvin.Model;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.Order;

/// What a line-up is worth: the bonuses that it earns together, and its points with them. Whoever shows a team's strength takes it from here.
public sealed record TeamStrength(TeamSkill Skill, TeamGradeScoreCalculator.Result Score)
{
    /// Of cells of the player's own line-up, with the circles and crests that she has saved where no others are given.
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

    /// Led by that captain, or by whoever would follow her if she is missing there.
    public static TeamStrength LedBy(ulong captainId, List<TeamCharacter> cells) =>
        Of(cells, LineUpDraft.GetCaptainSkills(cells, MyOrder.ChooseCaptain(cells, captainId)));

    /// With what the form of those in the field adds in a match, or takes.
    public int WithFormOf(List<TeamCharacter> cells) => Score.TotalScore + FormOf(cells);

    public static int FormOf(List<TeamCharacter> cells) => (int)MathF.Round(0.1f * cells
        .Where(cell => cell is { IsStartingMember: true, Character: not null })
        .Sum(cell => new StartingCalculator(cell).Score * (cell.Character!.FormInMatch - 1)));

    /// Of a line-up that earns nothing together: its members count, and its captain.
    public static TeamStrength WithoutBonuses(IEnumerable<IScoreCalculableCharacter> members, List<Skill>? captainSkills = null) =>
        new(new(), new TeamGradeScoreCalculator(new() { characters = [.. members], captainSkills = captainSkills }).ResultDetail);
}
