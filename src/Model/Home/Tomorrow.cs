namespace Quorvin.Model;

/// The events of the next day, shown when the player leaves or has done everything for today.
public class Tomorrow
{
    public long startAt; // Unix seconds
    public LoginBonusContent? stamp;
    public WeeklyEvent? begins, lastDayOf;
    public int cupMatches;
}
