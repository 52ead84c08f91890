namespace Quorvin.Model;

/// Why a girl can't be used up for another one, with the server's number for the reason.
public enum Hold
{
    None,
    HallOfFame = 60000,
    Locked = 60001,
    LineUp = 60002,
    Drill = 61000,
    Bond = 61001,
    Away = 61002,
}
