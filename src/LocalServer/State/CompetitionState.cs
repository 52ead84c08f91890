namespace Quorvin.LocalServer;

/// The tournaments of the school. A month in this list is never played again, even if the clock is set back.
public sealed class CompetitionState
{
    public List<CompetitionEntry> entries = [];
    public Dictionary<int, CompetitionChampionUser> champions = []; // of past months, saved at the first request
    public int tiredDay; // a day of the game
    public Dictionary<ulong, int> tired = []; // the stages of the pitchers by their ids

    /// The school's data for that month's tournament. Null if it hasn't entered.
    public CompetitionEntry? In(int month) => entries.Find(entry => entry.month == month);

    /// The opponents to choose from.
    internal HashSet<int> Offered => [.. entries.SelectMany(entry => entry.offer?.rivals ?? []).Select(rival => rival.id)];

    /// The number of national titles before that month.
    public int TitlesBefore(int month) => entries.Count(entry => entry.month < month && entry.places is { country: 1 });
}
