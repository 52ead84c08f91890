/*
 * Gives up the current set, then brings the held status and opponents into line with the answer.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Gives a set up.
public class LeagueMatchSetMatchesRetireTask() : ApiTask<LeagueMatchSetMatchesRetireTask.RetireResponse>(Delete, "/league_match/set_matches/retire")
{
    public sealed class RetireResponse
    {
        public LeagueMatchSet? set;
        public ContinuousClearSetBonus? continuousClearSetBonus;
    }

    protected override void UpdateModel()
    {
        Player.LeagueMatchStatusController.UpdateAsSetRetire(Answer?.set, Answer?.continuousClearSetBonus);
        // An empty list makes GetLeagueMatchOpponentTask available again, so the next load fetches
        // opponents.
        Player.LeagueMatchOpponentListController.Set(null);
    }
}
