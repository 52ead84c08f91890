/*
 * Holds a ticket amount and its maximum; ChapterDetail can be without one.
 */
namespace Quorvin.Model.OrivelleStairs;

public class SkipFreeTicket
{
    public int amount;
    public int amountMax;
}
