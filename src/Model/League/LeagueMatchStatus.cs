using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The player's place in the league. If its table rows are missing, it is invalid.
public class LeagueMatchStatus
{
    public const int RequiredWinStreakNumberForChallenge = 3;

    public int leagueMatchLevelId;
    public LeagueMatchSet? set;
    public int vipRate;
    public int nextVipRateRewardId;
    public ContinuousClearSetBonus? continuousClearSetBonus;
    public VipTopMedalStatus? vipTopMedalStatus;

    public LeagueMatchLevel? LevelMaster => Manager.Master.LeagueMatchLevel.Get(leagueMatchLevelId);
    public Master.LeagueMatchSet? SetMaster => set?.SetMaster;
    public int LeagueMatchId => LevelMaster?.leagueMatchId ?? 0;
    public bool IsVip => LevelMaster is { IsVip: true };
    public bool IsVipTop => LevelMaster is { IsVipTop: true };
    public bool IsBoss => SetMaster is { IsBossSet: true };

    /// The next victory leads to the promotion game.
    public bool IsBeforePromotionGame =>
        LevelMaster is { IsVip: false } level && SetMaster is { IsBossSet: false } present && level.WinsFrom(present.order) - set!.winCount == 2;

    /// The set may still include a special opponent.
    public bool ChallengePotential => WonAllSoFar && set!.winCount < RequiredWinStreakNumberForChallenge;

    /// A special opponent may have appeared or disappeared.
    public bool NeedRefreshChallenge => WonAllSoFar && set!.winCount <= RequiredWinStreakNumberForChallenge
        || Player.LeagueMatchOpponentListController.Data?.LeagueMatchVipTopChallenge != null;

    public bool IsFirstSetFirstMatchInLevel => set is { matchCount: 0 } && SetMaster is { IsFirstSetInLevel: true };
    public bool NeedDraw => !IsBoss && set is { drawCount: 0 };
    public bool RequireNextOpponentAnimation => !IsBoss && set is { matchCount: > 0 };

    bool WonAllSoFar => IsVipTop && set is { } played && played.matchCount == played.winCount;
}
