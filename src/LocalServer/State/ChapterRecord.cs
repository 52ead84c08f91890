namespace Quorvin.LocalServer;

public sealed class ChapterRecord
{
    public long openedAt;
    public int clubStrength; // when the player first saw who waits there; 0 before
    public int cheers;
    public uint seenStars; // a bit for each star that the player was congratulated on
    public DayCount wins = new(), recoveries = new(); // where only so many count
}
