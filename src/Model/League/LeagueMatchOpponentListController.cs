/*
 * Passes a match's scores on to the loaded opponent list and does nothing while there is none.
 */
namespace Quorvin.Model;

public class LeagueMatchOpponentListController : PlayerModelController<LeagueMatchOpponentList>
{
    public void IncrementResult(int friendlyScore, int opponentScore) => Data?.IncrementResult(friendlyScore, opponentScore);
}
