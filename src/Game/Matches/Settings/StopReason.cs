namespace Quorvin.Scene.MatchSetting;

/// Why a match asks its skipper, the weightiest first.
public enum StopReason
{
    /// The next out may end the match, or a swing save it.
    LastChance,

    /// Late somebody at bat or on base may tie the match or take the lead.
    Late,

    /// So may a hit before that.
    TurningPoint,

    FullBases,

    /// In a close match somebody may score on a single.
    ScoringPosition,

    /// Somebody who hits far finds a runner on base.
    Slugger,

    /// What the opponent notes name helps for the first time.
    Tip,

    /// The second runner of a half has got on base, or come home; or somebody may bring a side back that trails.
    Rally,

    /// Nobody has asked her for a while.
    Quiet,
}
