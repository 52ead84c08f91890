namespace Quorvin.LocalServer;

/// The school's progress in one month's tournament.
public sealed class CompetitionEntry
{
    public int month; // the number of months since the year 0
    public int region;
    public int points;
    public int bestClass; // the highest one with a claimed reward
    public int played, won, lost;
    public int counted; // the number of matches, for rewards that depend on it
    public long enteredAt; // Unix seconds, like all times here
    public long playedAt;
    public long visitedUntil;
    public List<CompetitionVisit> visits = [];
    public int readVisits;
    public DayCount today = new(), rematches = new();
    public CompetitionOffer? offer;
    public CompetitionDuel? duel;
    public CompetitionGloriousHistory story = new();
    public CompetitionPlaces? places; // set when the final results are known
    public bool received; // whether the prizes were claimed
}
