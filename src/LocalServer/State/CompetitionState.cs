namespace Quorvin.LocalServer;

/// The tournaments that the school has played. A month that stands here is never played anew, whatever the clock says.
public sealed class CompetitionState
{
    public List<CompetitionEntry> entries = [];
    public Dictionary<int, CompetitionChampionUser> champions = []; // of months that have ended, once somebody has asked
    public int tiredDay; // of the game
    public Dictionary<ulong, int> tired = []; // the stages of the pitchers by their ids

    /// What the school has done in the tournament of that month. Null if it hasn't entered.
    public CompetitionEntry? In(int month) => entries.Find(entry => entry.month == month);

    /// Who waits for the player's choice.
    internal HashSet<int> Offered => [.. entries.SelectMany(entry => entry.offer?.rivals ?? []).Select(rival => rival.id)];

    /// How often the school has won the country before that month.
    public int TitlesBefore(int month) => entries.Count(entry => entry.month < month && entry.places is { country: 1 });
}
