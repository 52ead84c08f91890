namespace Quorvin.Dirarorev.Data;

/// How fast the player wants to read. It stays with a training run from drama to drama.
public sealed class FastForwardStatus
{
    public const int SpeedMin = 0, SpeedMax = 2;

    public bool IsInProcess { get; set; }

    /// 0 reads on by itself, 1 skips with a second for each line, 2 without pause.
    public int Speed { get; set => field = Range(value); }

    public static int Range(int value) => value is >= SpeedMin and <= SpeedMax ? value : 0;
}
