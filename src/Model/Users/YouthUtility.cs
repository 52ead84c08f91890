using Quorvin.Model.Master;

namespace Quorvin.Model;

/// How a school rises in rank.
public static class YouthUtility
{
    public static int GetYouthRankMax() => Manager.Master.ActGrowthCurve.Select(row => row.youthRank).DefaultIfEmpty().Max();

    public static bool IsYouthRankMax(int rank) => rank >= GetYouthRankMax();

    /// What a rank asks for before the next one comes.
    public static ActGrowthCurve? GetGrowth(int rank) => Manager.Master.ActGrowthCurve.FirstOrDefault(row => row.youthRank == rank);
}
