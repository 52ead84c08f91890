namespace Quorvin.Model;

/// A girl's normal form on each day. It changes by one step each night; the average is normal.
public static class DailyForm
{
    /// Steps above or below normal. All sequences end at normal and continue in the same direction, so they can be combined in any order, also inverted.
    static readonly int[][] Waves = [[1, 0, -1, -2, -1, 0], [1, 0, -1, 0, 1, 0]];

    public static int StepsOn(ulong card, int day)
    {
        var (wave, place) = Math.DivRem((ulong)day + card, (ulong)Waves[0].Length);
        ulong lot = (card * 0x9E3779B97F4A7C15 ^ wave) * 0xBF58476D1CE4E5B9 >> 32;
        return Waves[lot & 1][place] * ((lot & 2) == 0 ? 1 : -1);
    }
}
