/*
 * Loads the opponents of the set into the shared controller, but only while none are held or the
 * status asks for a refresh.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The opponents of the set being played.
public class GetLeagueMatchOpponentTask() : ApiTask<LeagueMatchOpponentList>(Get, "/league_match/set_matches")
{
    public override bool Available =>
        Player.LeagueMatchOpponentListController.Data == null || Player.LeagueMatchStatusController.Data is { NeedRefreshChallenge: true };

    protected override void UpdateModel() => Player.LeagueMatchOpponentListController.Set(Answer);
}
