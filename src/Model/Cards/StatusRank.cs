namespace Quorvin.Model;

/// The rank of a single value. Ranks above S need skills or long training.
public enum StatusRank { G, F, E, D, C, B, A, S, S1, S2, Ss, Ss1, Ss2, Sss, Sss1, Sss2 }

public static class StatusRanks
{
    /// The lower limit of each rank, starting with F.
    static readonly int[] Borders = [945, 1986, 3012, 4006, 4944, 5980, 6933, 7986, 9164, 9944, 10499, 11088, 11553, 12041, 12380];

    /// A value that is hardly ever reached.
    const float Highest = 25_000;

    /// The filled fraction of a value's bar. Low values grow fastest, and there is room above the highest rank.
    public static float Share(int status) => MathF.Sqrt(Math.Clamp(status / Highest, 0, 1));

    public static StatusRank Of(int status) => (StatusRank)Borders.Count(border => status >= border);

    public static RankStep StepOf(int status)
    {
        var rank = Of(status);
        return new($"{rank}", rank == 0 ? 0 : Borders[(int)rank - 1], (int)rank < Borders.Length ? Borders[(int)rank] : null);
    }
}
