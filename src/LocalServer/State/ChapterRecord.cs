namespace Quorvin.LocalServer;

public sealed class ChapterRecord
{
    public long openedAt;
    public int clubStrength; // the club's strength when the player first saw the opponent; 0 before
    public int cheers;
    public uint seenStars; // one bit for each star that was already celebrated
    public DayCount wins = new(), recoveries = new(); // for chapters with a daily limit
}
