namespace Quorvin.Scene.Stair;

/// The year that the player was looking at.
public static class PlayerPrefsForCurrentSeries
{
    const string KeyOfCurrentSeries = "SeriesOfChapterView";
    const int DefaultSeries = 1;

    public static uint GetCurrentSeries()
    {
        if (!Preferences.HasKey(KeyOfCurrentSeries)) SetCurrentSeries(DefaultSeries);
        return (uint)Preferences.GetInt(KeyOfCurrentSeries);
    }

    public static void SetCurrentSeries(uint series)
    {
        Preferences.SetInt(KeyOfCurrentSeries, (int)series);
        Preferences.Save();
    }
}
