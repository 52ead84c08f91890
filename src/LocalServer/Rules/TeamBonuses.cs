using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.LocalServer;

/// What a line-up earns together, by the rules that the game shows to the player.
static class TeamBonuses
{
    /// The skills that hold for everybody, and how many on the bench lend theirs.
    public static (int[] Skills, int ActiveBench) Of(GameContent content, MatchDetailOrder order)
    {
        var tables = new TeamSkillTables(content.Table<TeamSkillRank>(), content.Table<TeamSkillElementCount>(),
            content.Table<TeamSkillElementBattingOrder>(), content.Table<TeamSkillPosition>(), content.Table<TeamSkillPitcher>());
        var earned = TeamSkillOracle.GetAffectTeamSkillInformation([.. order.characters.Select(member => new Member(content, member))], tables, content.Constants.statusType.defence);
        var (offense, defense) = (earned.OffenseBonus, earned.DefenseBonus);
        var element = tables.Elements.FirstOrDefault(row => row.ToElementBonus() == offense.ElementRank);
        TeamSkillRow?[] rows =
        [
            tables.Ranks.FirstOrDefault(row => row.rank == earned.Rank), element,
            Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Lead, offense.LeadRank),
            Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Cleanup, offense.CleanupRank),
            Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Bottom, offense.BottomRank),
            Fielding(TeamSkillPosition.TargetPositionType.Infielder, defense.InfielderRank),
            Fielding(TeamSkillPosition.TargetPositionType.Outfielder, defense.OutfielderRank),
            Fielding(TeamSkillPosition.TargetPositionType.CenterLine, defense.CenterLineRank),
            tables.Pitchers.FirstOrDefault(row => row.rank == defense.PitcherRank),
        ];
        return ([.. rows.OfType<TeamSkillRow>().Select(row => row.effectSkillId)], element?.addBenchCount ?? 0);

        TeamSkillRow? Batting(TeamSkillElementBattingOrder.TargetBattingOrderType target, ElementBonus bonus) =>
            tables.BattingOrders.FirstOrDefault(row => row.TargetBattingOrder == target && row.ToElementBonus() == bonus);

        TeamSkillRow? Fielding(TeamSkillPosition.TargetPositionType target, int rank) =>
            tables.Positions.FirstOrDefault(row => row.TargetPosition == target && row.rank == rank);
    }

    /// The skills of the circles of friends that somebody in the team belongs to.
    public static IEnumerable<int> OfFriends(GameContent content, MatchDetailOrder order)
    {
        var girls = order.characters.Select(member => content.Table<Model.Master.Character>().Find(member.characterId)?.characterProfileId).ToHashSet();
        return from achievement in order.buddyAchievements
            where content.Table<BuddyAchievementCharacter>().Any(friend => friend.buddyAchievementId == achievement.buddyAchievementId && girls.Contains(friend.characterProfileId))
            from step in content.Table<BuddyAchievementRank>()
            where step.buddyAchievementId == achievement.buddyAchievementId && step.rank == achievement.rank
            select step.skillId;
    }

    sealed class Member(GameContent content, MatchDetailCharacter member) : ITeamMember
    {
        public int battingOrder => member.battingOrder;
        public Position.Index Position => member.Position;
        public Position.PitcherTurn PitcherTurn => (Position.PitcherTurn)member.pitcherTurn;
        public Element Element => content.Table<Model.Master.Character>().Find(member.characterId)?.Element ?? Element.None;
        public int EvaluationScore { get; } = Strength.InPlace(content, member);

        public float FetchStatusByType(int type)
        {
            var types = content.Constants.statusType;
            var status = member.baseballStatus?.FielderStatus ?? new();
            int value = type == types.meet ? status.meet : type == types.power ? status.power : type == types.agility ? status.agility : type == types.defence ? status.defence : 0;
            return value * (float)Strength.Fit(member);
        }

        public bool HasSkill(int skillId) => content.Table<Model.Master.Skill>().Find(skillId) is { } asked
            && member.skills.Exists(held => content.Table<Model.Master.Skill>().Find(held.skillId) is { } known && known.skillTreeId == asked.skillTreeId && known.level >= asked.level);
    }
}
