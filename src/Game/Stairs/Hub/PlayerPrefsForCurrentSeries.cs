namespace Quorvin.Scene.Stair;

/// The year that the player looked at last.
public static class PlayerPrefsForCurrentSeries
{
    const string KeyOfCurrentSeries = "SeriesOfChapterView";
    const int DefaultSeries = 1;

    /// The first one when the stored one is unknown.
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
