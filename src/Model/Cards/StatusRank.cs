namespace Quorvin.Model;

/// How good one status is. Beyond S only skills and long training lead.
public enum StatusRank { G, F, E, D, C, B, A, S, S1, S2, Ss, Ss1, Ss2, Sss, Sss1, Sss2 }

public static class StatusRanks
{
    /// Where each rank begins, from F.
    static readonly int[] Borders = [945, 1986, 3012, 4006, 4944, 5980, 6933, 7986, 9164, 9944, 10499, 11088, 11553, 12041, 12380];

    /// What hardly anybody reaches.
    const float Highest = 25_000;

    /// How much of its bar a status fills. The first steps show most, and there is room beyond the highest rank.
    public static float Share(int status) => MathF.Sqrt(Math.Clamp(status / Highest, 0, 1));

    public static StatusRank Of(int status) => (StatusRank)Borders.Count(border => status >= border);

    public static RankStep StepOf(int status)
    {
        var rank = Of(status);
        return new($"{rank}", rank == 0 ? 0 : Borders[(int)rank - 1], (int)rank < Borders.Length ? Borders[(int)rank] : null);
    }
}
