namespace Quorvin.LocalServer;

/// Why the server refuses a request. The texts that the player reads stand in the constants.
public enum Reason
{
    None,
    NotPossible = 10000,
    UnknownCard = 60000,
    BadLineUp = 70000,
    BadWords = 90004,
    NoItems = 90006,
    UnknownAccount = 130003,
    NoStamina = 270000,
    NoPendingMatch = 270007,
    StageClosed = 290000,
    DeletedAccount = 700000,
}
