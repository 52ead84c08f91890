/*
 * Posts a new draw, then replaces the held opponents and counts the draw in the held status
 * without reloading it.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Draws other opponents.
public class LeagueMatchDrawSetTask() : ApiTask<LeagueMatchOpponentList>(Post, "/league_match/set_matches/draw")
{
    protected override void UpdateModel()
    {
        Player.LeagueMatchOpponentListController.Set(Answer);
        Player.LeagueMatchStatusController.IncrementDrawCount();
    }
}
