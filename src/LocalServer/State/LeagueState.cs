namespace Quorvin.LocalServer;

/// How far the school has come in the league.
public sealed class LeagueState
{
    public LeagueMatchSet set = new(); // no row before the first visit
    public int setNumber; // counts the sets begun: a match knows by it whether its own still goes on
    public List<LeagueRival> rivals = [];
    public List<int> lastRivals = []; // schools of the set before
    public List<LeagueMatchResultSet> results = [];
    public int dice; // of the next match, cast when the last one ended: quitting brings no new luck
    public int challenge; // that comes with it
    public int clubStrength; // when the player first saw who waits in this set; 0 before
    public bool bossDrawn; // neither has won yet
    public bool bossGreets; // though it was drawn: her words about that were the last ones
    public int[] bossWon = []; // the score of the last match if the boss has won it, hers first
    public List<int> levels = []; // to which the school has risen
    public List<int> celebrated = []; // those whose reward it has
    public List<int> passed = []; // over which it has just leapt to its own
    public DayCount days = new(); // with the reward of the day
    public Dictionary<int, LeagueRecord> records = []; // by level
    public PlatinumState platinum = new();

    /// Met in this set or the one before.
    internal HashSet<int> Schools => [.. lastRivals, .. rivals.Select(rival => rival.school)];
}
