namespace Quorvin.Model;

/// How a girl feels by herself. Each night brings a step up or down; on average she is steady.
public static class DailyForm
{
    /// Steps away from steady. All waves end there and turn after their first day, so that each may follow each, either way up.
    static readonly int[][] Waves = [[1, 0, -1, -2, -1, 0], [1, 0, -1, 0, 1, 0]];

    public static int StepsOn(ulong card, int day)
    {
        var (wave, place) = Math.DivRem((ulong)day + card, (ulong)Waves[0].Length);
        ulong lot = (card * 0x9E3779B97F4A7C15 ^ wave) * 0xBF58476D1CE4E5B9 >> 32;
        return Waves[lot & 1][place] * ((lot & 2) == 0 ? 1 : -1);
    }
}
