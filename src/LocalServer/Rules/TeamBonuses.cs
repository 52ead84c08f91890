using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.LocalServer;

/// What a line-up earns together, by the rules that the game shows to the player.
static class TeamBonuses
{
    /// The skills that hold for everybody, and how many on the bench lend theirs.
    public static (int[] Skills, int ActiveBench) Of(MatchDetailOrder order)
    {
        var earned = TeamSkillOracle.GetAffectTeamSkillInformation(order.characters);
        var (offense, defense) = (earned.OffenseBonus, earned.DefenseBonus);
        TeamSkillRow[] rows =
        [
            earned.RankBonus, offense.ElementBonus, offense.LeadBonus, offense.CleanupBonus, offense.BottomBonus,
            defense.InfielderBonus, defense.OutFielderBonus, defense.CenterLineBonus, defense.PitcherBonus,
        ];
        return ([.. rows.Select(row => row.effectSkillId).Where(id => id != 0)], offense.ElementBonus.addBenchCount);
    }

    /// The skills of the circles of friends that somebody in the team belongs to.
    public static IEnumerable<int> OfFriends(MatchDetailOrder order)
    {
        var girls = order.characters.Select(member => member.Character.CharacterProfileId).ToHashSet();
        return order.buddyAchievements.Where(achievement => achievement.Master?.TargetProfileIds.Any(girls.Contains) == true)
            .Select(achievement => achievement.Skill).OfType<Model.Master.Skill>().Select(skill => skill.id);
    }
}
