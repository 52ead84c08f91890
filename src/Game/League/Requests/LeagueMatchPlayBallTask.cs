namespace Quorvin.Network;

/// Starts a league match. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class LeagueMatchPlayBallTask() : ApiTask(Post, "/league_matches/matches/playball")
{
    protected override bool Parse() => true;

    protected override void UpdateModel() => MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayLeagueMatch);
}
