/*
 * Raises the weekly medal limit and copies the returned user and medal status into the held
 * models.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Lets the player earn more medals this week, for stars.
public class LeagueMatchRecoverVipTopMedalLimitTask()
    : ApiTask<LeagueMatchRecoverVipTopMedalLimitTask.Response>(Post, "/league_matches/recover_vip_top_medal_limit")
{
    public sealed class Response
    {
        public User? user;
        public VipTopMedalStatus? vipTopMedalStatus;
    }

    protected override void UpdateModel()
    {
        if (Player.User.Data is { } held && Answer?.user is { } user) held.user = user;
        // Independent of the user above: a part missing from the answer leaves its old value in
        // place.
        if (Player.LeagueMatchStatusController.Data is { } status && Answer?.vipTopMedalStatus is { } medals) status.vipTopMedalStatus = medals;
    }
}
