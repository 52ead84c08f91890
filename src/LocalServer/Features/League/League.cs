using Quorvin.Match;

namespace Quorvin.LocalServer;

/// The league: sets of matches lead up through its levels, each with a boss at the end.
sealed class League : Feature
{
    public League()
    {
        Get("/league_matches/status", c => Open(c).Status);
        Get("/league_match/set_matches", c => Open(c).Rivals.All);
        Post("/league_match/set_matches/draw", c => Open(c).Rivals.Draw());
        Get("/league_match/set_matches/next", c => Open(c).Rivals.Next);
        Get("/league_match/set_matches/{0}", c => Open(c).Rivals.Opponent(c.Number(0)));
        Delete("/league_match/set_matches/retire", c => Open(c).GiveUp());
        Post("/league_matches/matches/playball", c => Open(c).PlayBall());
        Settles(MatchCommon.MatchType.LeagueMatch, (c, match, outcome) => new LeagueBook(c).Settle(match, outcome));
        Get("/league_match/levels/promotions", c => Open(c).Promotions);
        Post("/league_match/levels/{0}/rewards", c => Open(c).Celebrate(c.Number(0)));
        Post("/league_match/rate_rewards/receive", c => Open(c).ReceiveRateRewards());
        Post("/league_matches/recover_vip_top_medal_limit", c => Open(c).RaiseMedalLimit());
        Get("/league_match/career_statistic/histories", c => Open(c).Statistics);
    }

    static LeagueBook Open(Call c)
    {
        Refusal.Unless(c.Save.User.youthRank >= c.Constants.leagueMatch.youthRankLimit, Reason.NotPossible);
        return new(c);
    }

    /// The data for the home screen, including the results of last month for players who were away.
    public static void Announce(Call c, Mypage home)
    {
        home.isLeagueMatchAvailable = true;     // the rank that it needs is reported elsewhere
        home.icon.isReceivedLeagueMatchDailyReward = c.Save.League.days.On(c.Today) > 0;
        if (c.Save.League.set.leagueMatchSetId != 0) _ = new LeagueBook(c);      // opening the book closes a month that is over
    }
}
