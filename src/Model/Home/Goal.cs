namespace Quorvin.Model;

/// The next great victory: who stands in the way, and how far it is to her.
public class Goal : RivalSchool
{
    public const string Gem = "PointResource::Star", Ticket = "Item::GachaTicket";

    public int chapter; // 0 in the league
    public string place = ""; // where it goes on, as in links
    public RivalSchool? next; // whom the school meets first, on the steps
    public int won, games; // on the way there, the last one against her
    public int gems; // for beating her
    public int strength; // of whom the school plays next, once that is known
    public int winsToScout, newcomers; // until what the games bring is enough to scout so many; 0 in the league

    /// Nobody stands between her and the school any more.
    public bool IsNext => won == games - 1;
}
