/*
 * Keeps a single ranking id in the device's preferences. Setting another id replaces the first, so
 * the question returns for the earlier ranking.
 */
namespace Quorvin.Dialog;

/// The ranking whose matches begin without a question; 0 for none.
public static class RankingMatchDifficultyConfirmSkip
{
    const string DifficultyConfirmSkipRankingIdPrefKey = "RankingMatchDifficultyConfirmSkipRankingId";

    public static int SkipRankingId
    {
        get => Preferences.GetInt(DifficultyConfirmSkipRankingIdPrefKey);
        set
        {
            Preferences.SetInt(DifficultyConfirmSkipRankingIdPrefKey, value);
            Preferences.Save();
        }
    }

    public static void DeleteSkipRankingId() => Preferences.DeleteKey(DifficultyConfirmSkipRankingIdPrefKey);
}
