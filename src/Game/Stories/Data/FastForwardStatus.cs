namespace Quorvin.Dirarorev.Data;

/// The reading speed that the player has chosen. In a training run it is kept between dramas.
public sealed class FastForwardStatus
{
    public const int SpeedMin = 0, SpeedMax = 2;

    public bool IsInProcess { get; set; }

    /// 0 reads on automatically, 1 skips with one second per line, 2 skips without pauses.
    public int Speed { get; set => field = Range(value); }

    public static int Range(int value) => value is >= SpeedMin and <= SpeedMax ? value : 0;
}
