namespace Quorvin.Model;

/// Where a player stands and what a pitcher is for.
public static partial class Position
{
    /// The first place in the batting order that belongs to the bench.
    public const int BENCH_MEMBER_BATTING_ORDER = 10;

    public enum Index
    {
        None = -1, Bench, Pitcher, Catcher, First, Second, Third, ShortStop, Left, Center, Right,
        // What a pitcher is for, shown like a position.
        Starting, Receiver, Closer,
        PinchHitter,
    }

    [Flags]
    public enum PitcherTurn { None, Starter = 1, Relief = 2, Stopper = 4 }

    public enum Group { None = -1, Pitcher, Catcher, Infielder, Outfielder }

    /// Marks of a list that shows what a card can be used for.
    public enum StuffIndex { LevelUp = 13, Awakening, Sell, Skill }

    /// The first of a pitcher's roles.
    public static Index GetIndexByPitcherTurn(PitcherTurn turn) =>
        turn.HasFlag(PitcherTurn.Starter) ? Index.Starting
        : turn.HasFlag(PitcherTurn.Relief) ? Index.Receiver
        : turn.HasFlag(PitcherTurn.Stopper) ? Index.Closer
        : Index.Pitcher;
}
