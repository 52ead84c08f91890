namespace Quorvin.Model;

/// What the next day of the game brings, for whoever says goodbye or has done all that today had for her.
public class Tomorrow
{
    public long startAt; // Unix seconds
    public LoginBonusContent? stamp;
    public WeeklyEvent? begins, lastDayOf;
    public int cupMatches;
}
