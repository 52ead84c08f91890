namespace Quorvin.LocalServer;

/// The school's progress in the league.
public sealed class LeagueState
{
    public LeagueMatchSet set = new(); // empty before the first visit
    public int setNumber; // the number of sets; a match compares it to see whether its set is still running
    public List<LeagueRival> rivals = [];
    public List<int> lastRivals = []; // schools of the previous set
    public List<LeagueMatchResultSet> results = [];
    public int dice; // the seed of the next match, chosen after the last one, so that restarting the game doesn't change it
    public int challenge; // for the next match
    public int clubStrength; // the club's strength when the player first saw the opponents of this set; 0 before
    public bool bossDrawn; // after a draw
    public bool bossGreets; // true after the draw, when the boss has already commented on it
    public int[] bossWon = []; // the score of the last match if the boss has won, her runs first
    public List<int> levels = []; // the levels that the school has reached
    public List<int> celebrated = []; // levels with a claimed reward
    public List<int> passed = []; // levels that it has just skipped
    public DayCount days = new(); // days with a daily reward
    public Dictionary<int, LeagueRecord> records = []; // by level
    public PlatinumState platinum = new();

    /// The opponents of this set and the previous one.
    internal HashSet<int> Schools => [.. lastRivals, .. rivals.Select(rival => rival.school)];
}
