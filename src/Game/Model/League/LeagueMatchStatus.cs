/*
 * Carries the player's league standing. LevelMaster is looked up again at each access and has no
 * setter, so GameJson neither reads nor writes it.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The player's place in the league.
public partial class LeagueMatchStatus
{
    public int leagueMatchLevelId;
    public LeagueMatchSet? set;
    public int vipRate;
    public int nextVipRateRewardId;
    public ContinuousClearSetBonus? continuousClearSetBonus;
    public VipTopMedalStatus? vipTopMedalStatus;

    public LeagueMatchLevel? LevelMaster => Manager.Master.LeagueMatchLevel.Get(leagueMatchLevelId);
}
