/*
 * Converts team bonuses between the game's TeamSkill and a compact form made of table row ids. Of
 * stores the ids of the earned rows, and ToTeamSkill looks the rows up again to restore ranks and
 * bonuses. An id without a row leads to rank 0 or to an empty bonus.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The team bonuses of another school, as ids of table rows.
public class MatchDetailTeamSkill
{
    public int teamSkillRankId; // 0 for no team bonus
    public int teamSkillElementCountId;
    public int[] teamSkillElementBattingOrderIds = [];
    public int[] teamSkillPositionIds = [];
    public int teamSkillPitcherId;

    public static MatchDetailTeamSkill Of(TeamSkill.TeamSkill earned)
    {
        var (offense, defense) = (earned.OffenseBonus, earned.DefenseBonus);
        // The order within the two arrays doesn't matter to ToTeamSkill, which finds each row by
        // its target.
        return new()
        {
            teamSkillRankId = earned.RankBonus.id,
            teamSkillElementCountId = offense.ElementBonus.id,
            teamSkillElementBattingOrderIds = [offense.LeadBonus.id, offense.CleanupBonus.id, offense.BottomBonus.id],
            teamSkillPositionIds = [defense.InfielderBonus.id, defense.OutFielderBonus.id, defense.CenterLineBonus.id],
            teamSkillPitcherId = defense.PitcherBonus.id,
        };
    }

    public TeamSkill.TeamSkill ToTeamSkill()
    {
        // OfType drops the nulls for ids without a row, so the local functions below can search
        // the list without testing for them.
        var batting = teamSkillElementBattingOrderIds.Select(Manager.Master.TeamSkillElementBattingOrder.Get).OfType<TeamSkillElementBattingOrder>().ToList();
        var fielding = teamSkillPositionIds.Select(Manager.Master.TeamSkillPosition.Get).OfType<TeamSkillPosition>().ToList();
        // The inner braces have no new, so they fill the OffenseBonus and DefenseBonus objects
        // that the new TeamSkill already holds; both must exist once it is constructed.
        return new()
        {
            Rank = Manager.Master.TeamSkillRank.Get(teamSkillRankId)?.rank ?? 0,
            OffenseBonus =
            {
                ElementRank = (Manager.Master.TeamSkillElementCount.Get(teamSkillElementCountId) ?? TeamSkillElementCount.RankZero).ToElementBonus(),
                LeadRank = Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Lead),
                CleanupRank = Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Cleanup),
                BottomRank = Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Bottom),
            },
            DefenseBonus =
            {
                InfielderRank = Fielding(TeamSkillPosition.TargetPositionType.Infielder),
                OutfielderRank = Fielding(TeamSkillPosition.TargetPositionType.Outfielder),
                CenterLineRank = Fielding(TeamSkillPosition.TargetPositionType.CenterLine),
                PitcherRank = Manager.Master.TeamSkillPitcher.Get(teamSkillPitcherId)?.rank ?? 0,
            },
        };

        // If the row for Lead is missing, only Lead gets NoneBonus, and Cleanup and Bottom still
        // find theirs. Of two rows with the same target, the first counts.
        TeamSkill.ElementBonus Batting(TeamSkillElementBattingOrder.TargetBattingOrderType target) =>
            batting.Find(row => row.TargetBattingOrder == target)?.ToElementBonus() ?? TeamSkill.ElementBonus.NoneBonus;

        // Fielding bonuses are restored as plain ranks, with 0 for a target without a row.
        int Fielding(TeamSkillPosition.TargetPositionType target) => fielding.Find(row => row.TargetPosition == target)?.rank ?? 0;
    }
}
