namespace Quorvin.Scene.Stair;

/// Remembers the new bonuses that the player has seen in the list.
public static class BonusListHelper
{
    const string Key = "Stair.LatestNotifiedNewArrivalChapterStartAt";

    public static int LatestNotifiedNewArrivalChapterStartAt => PrefUtil.GetInt(Key, 0);

    public static void SetNotifiedLog(int startAt)
    {
        PrefUtil.SetInt(Key, startAt);
        PrefUtil.Save();
    }
}
