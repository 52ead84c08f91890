namespace Quorvin.Model;

/// The next important victory: the opponent, and the progress towards her.
public class Goal : RivalSchool
{
    public const string Gem = "PointResource::Star", Ticket = "Item::GachaTicket";

    public int chapter; // 0 in the league
    public string place = ""; // where it goes on, as in links
    public RivalSchool? next; // the next opponent on the way, on the steps
    public int won, games; // games on the way, including the last one against her
    public int gems; // the reward for beating her
    public int strength; // of the next opponent, if known
    public int winsToScout, newcomers; // how many more victories bring enough to scout this many girls; both are 0 in the league

    /// She is the next opponent.
    public bool IsNext => won == games - 1;

    /// Null if another match comes first whose opponent isn't known yet.
    public RivalSchool? NextRival => IsNext ? this : next;
}
