namespace Quorvin.LocalServer;

/// Books what a match has brought and says so. It has been judged and counted.
public delegate MatchGameSetContent SettleMatch(Call c, PendingMatch match, MatchOutcome outcome);
