using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// Runs of the rival for which nobody had to hit well: on errors or after them, and by batters who were walked against the pitcher's will.
public readonly record struct GivenRuns(int OnErrors, int OnWalks)
{
    public static GivenRuns In(Game match)
    {
        int onErrors = 0, onWalks = 0;
        foreach (var half in match.innings.Where(half => !half.isPlayerTurn))
        {
            HashSet<ulong> missed = [], walked = [];
            foreach (var play in half.atBats)
            {
                ulong batter = play.Batter.memberId;
                missed.Remove(batter);      // she is up again
                walked.Remove(batter);
                if (play.IsError()) missed.Add(batter);
                else if (play.IsWalk() && !play.IsIntentionalWalk()) walked.Add(batter);
                onErrors += play.IsError() ? play.Point() : play.Scorers().Count(missed.Contains);
                onWalks += play.Scorers().Count(walked.Contains);
            }
        }
        return new(onErrors, onWalks);
    }
}
