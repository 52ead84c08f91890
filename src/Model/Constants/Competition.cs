/*
 * Holds the youth rank limit and last period for tournaments.
 */
namespace Quorvin.Model.Constants;

public class Competition
{
    public int youthRankLimit;
    public int lastPeriod;
}
