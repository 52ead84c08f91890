using System.Globalization;

namespace Quorvin.Scene.Ranking;

/// The player's progress in each ranking on this device, and the formatting of the numbers.
public static class RankingCommon
{
    public enum RankingStatusType { NoEntry, Entry, Transited, ResultVerified }

    const string RankingStatusKey = "RankingStatus";

    public static RankingStatusType GetRankingStatus(uint rankingId) =>
        rankingId == 0 ? RankingStatusType.NoEntry : EnumNames.Read(Preferences.GetString($"{RankingStatusKey}{rankingId}"), RankingStatusType.NoEntry);

    public static void SetRankingStatus(uint rankingId, RankingStatusType type)
    {
        if (rankingId == 0) return;
        Preferences.SetString($"{RankingStatusKey}{rankingId}", $"{type}");
        Preferences.Save();
    }

    /// Called when the first match has begun.
    public static void SetRankingStatusEntry(uint rankingId)
    {
        if (GetRankingStatus(rankingId) == RankingStatusType.NoEntry) SetRankingStatus(rankingId, RankingStatusType.Entry);
    }

    /// Without a rank there is no score to show.
    public static string GetStringOfValueOrConvertHyphen(int value, int rank) => rank < 1 ? "- " : value.ToString("N0", CultureInfo.CurrentCulture);
}
