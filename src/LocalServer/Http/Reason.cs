namespace Quorvin.LocalServer;

/// Why the server refuses a request. The texts that the player reads stand in the constants.
public enum Reason
{
    None,
    NotPossible = 10000,
    BadAddress = 10002,
    UnknownSchool = 40000,
    UnknownCard = 60000,
    BadLineUp = 70000,
    BadWords = 90004,
    NoItems = 90006,
    WrongPassword = 130000,
    UnknownAccount = 130003,
    WrongCode = 130004,
    BadInput = 130005,
    NoStamina = 270000,
    NoPendingMatch = 270007,
    StageClosed = 290000,
    UnknownSerial = 310001,
    EndedSerial = 310002,
    UsedSerial = 310003,
    IncompleteSerial = 310004,
    EarlySerial = 310008,
    OwnSchool = 500000,
    WrongLink = 501000,
    EndedLink = 501001,
    DeletedAccount = 700000,
}
