namespace Quorvin.LocalServer;

/// How the school fares in one month's tournament.
public sealed class CompetitionEntry
{
    public int month; // counted from the year 0
    public int region;
    public int points;
    public int bestClass; // its rewards were given
    public int played, won, lost;
    public int counted; // matches, for the rewards that come with their number
    public long enteredAt; // Unix seconds, as all times here
    public long playedAt;
    public long visitedUntil;
    public List<CompetitionVisit> visits = [];
    public int readVisits;
    public DayCount today = new(), rematches = new();
    public CompetitionOffer? offer;
    public CompetitionDuel? duel;
    public CompetitionGloriousHistory story = new();
    public CompetitionPlaces? places; // once the tournament is over and counted
    public bool received; // what there is for them
}
