namespace Quorvin.LocalServer;

/// Why the server refuses a request. The texts that the player reads stand in the constants.
public enum Reason
{
    None,
    NotPossible = 10000,
    Over = 10001,
    UnknownAccount = 130003,
    DeletedAccount = 700000,
}
