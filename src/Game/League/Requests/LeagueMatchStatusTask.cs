using Quorvin.Model;

namespace Quorvin.Network;

/// The player's place in the league.
public class LeagueMatchStatusTask() : ApiTask<LeagueMatchStatus>(Get, "/league_matches/status")
{
    protected override void UpdateModel() => Player.LeagueMatchStatusController.Set(Answer);
}
