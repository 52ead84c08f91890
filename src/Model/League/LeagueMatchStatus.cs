using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The player's place in the league.
public partial class LeagueMatchStatus
{
    public const int RequiredWinStreakNumberForChallenge = 3;

    public int leagueMatchLevelId;
    public LeagueMatchSet? set;
    public int vipRate;
    public int nextVipRateRewardId;
    public ContinuousClearSetBonus? continuousClearSetBonus;
    public VipTopMedalStatus? vipTopMedalStatus;

    public LeagueMatchLevel? LevelMaster => Manager.Master.LeagueMatchLevel.Get(leagueMatchLevelId);
    public bool IsVip => LevelMaster is { IsVip: true };
    public bool IsVipTop => LevelMaster is { IsVipTop: true };

    /// A special opponent may have turned up, or gone.
    public bool NeedRefreshChallenge =>
        IsVipTop && set is { winCount: <= RequiredWinStreakNumberForChallenge } && set.matchCount == set.winCount
        || Player.LeagueMatchOpponentListController.Data is { leagueMatchVipTopChallengeId: not 0 };
}
