/*
 * Holds the youth rank limit of the team contest.
 */
namespace Quorvin.Model.Constants;

public class TeamContest
{
    public int youthRankLimit;
}
