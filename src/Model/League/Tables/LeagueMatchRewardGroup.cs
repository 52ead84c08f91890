/*
 * Describes a reward group, to which reward sets refer by leagueMatchRewardGroupId.
 */
namespace Quorvin.Model.Master;

[MasterTable("league_match_reward_groups")]
public class LeagueMatchRewardGroup : MasterRecord
{
    public string description = "";
}
