/*
 * Holds the rank limit and item count for adventures.
 */
namespace Quorvin.Model.Constants;

public class Adventure
{
    public int youthRankLimit;
    public int bringSupportItemCount;
}
