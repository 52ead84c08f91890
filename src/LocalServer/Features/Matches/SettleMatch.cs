namespace Quorvin.LocalServer;

/// Adds the rewards of a match and returns them. The match was replayed and counted before.
public delegate MatchGameSetContent SettleMatch(Call c, PendingMatch match, MatchOutcome outcome);
