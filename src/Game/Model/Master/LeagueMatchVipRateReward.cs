/*
 * Ties a VIP rate within a league match to a reward group.
 */
namespace Quorvin.Model.Master;

public class LeagueMatchVipRateReward : MasterRecord
{
    public int leagueMatchId;
    public int rate;
    public int leagueMatchRewardGroupId;
}

public class LeagueMatchVipRateRewardContainer : ArrayContainer<LeagueMatchVipRateReward>;
