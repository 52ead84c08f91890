namespace Quorvin.LocalServer;

/// Keeps the tables of the hour. The server may warm up beside a request.
sealed class CompetitionTables
{
    const int Kept = 8;

    readonly Dictionary<(long School, int Month, int Titles), RivalSeason> seasons = [];

    /// <param name="titles">The player's, by which the others have grown stronger.</param>
    public List<Standing> Of(Call c, CompetitionMonth month, CompetitionLadder ladder, int titles, long time)
    {
        var (hours, key) = (month.HoursUntil(time), (c.Save.Account, month.Number, titles));
        lock (seasons)
        {
            if (!seasons.TryGetValue(key, out var season) || season.Hours > hours)
            {
                if (seasons.Count >= Kept) seasons.Clear();
                seasons[key] = season = new(c.Content.OtherSchools.All, month, ladder, c.Save.Account, titles);
            }
            return season.After(hours);
        }
    }
}
