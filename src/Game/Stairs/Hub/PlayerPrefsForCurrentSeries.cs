namespace Quorvin.Scene.Stair;

/// The year that the player was looking at.
public static class PlayerPrefsForCurrentSeries
{
    const string KeyOfCurrentSeries = "SeriesOfChapterView";
    const int DefaultSeries = 1;

    /// The first one when nobody knows the stored one.
    public static uint GetCurrentSeries()
    {
        int stored = Preferences.GetInt(KeyOfCurrentSeries, DefaultSeries);
        return (uint)(Master.OrivelleStairsSeries.Get(stored) == null ? DefaultSeries : stored);
    }

    public static void SetCurrentSeries(uint series)
    {
        Preferences.SetInt(KeyOfCurrentSeries, (int)series);
        Preferences.Save();
    }
}
