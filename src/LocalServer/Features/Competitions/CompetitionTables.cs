namespace Quorvin.LocalServer;

/// Caches the tables of the current hour. Thread-safe, because the server may prepare data during a request.
sealed class CompetitionTables
{
    const int Kept = 8;

    readonly Dictionary<(long School, int Month, int Titles), RivalSeason> seasons = [];

    /// <param name="titles">The player's national titles, which make the other schools stronger.</param>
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
