using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The rules for the school rank.
public static class YouthUtility
{
    public static int GetYouthRankMax() => Manager.Master.ActGrowthCurve.Select(row => row.youthRank).DefaultIfEmpty().Max();

    public static bool IsYouthRankMax(int rank) => rank >= GetYouthRankMax();

    /// The requirements for the rank after this one.
    public static ActGrowthCurve? GetGrowth(int rank) => Manager.Master.ActGrowthCurve.FirstOrDefault(row => row.youthRank == rank);
}
