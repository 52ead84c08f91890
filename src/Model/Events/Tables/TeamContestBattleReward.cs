/*
 * Maps the rows of team_contest_battle_rewards, each a gift with its quantity, and finds those of
 * a battle.
 */
namespace Quorvin.Model.Master;

[MasterTable("team_contest_battle_rewards")]
public class TeamContestBattleReward : MasterRecord
{
    public int teamContestBattleId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

public class MasterTeamContestBattleRewardController : Table<TeamContestBattleReward>
{
    /// <summary>
    /// Created at the first lookup and reused by later ones.
    /// </summary>
    RowIndex<int, TeamContestBattleReward> Battles => field ??= new(this, row => row.teamContestBattleId);

    public IReadOnlyList<TeamContestBattleReward> GetByBattleId(int battleId) => Battles.All(battleId);
}
