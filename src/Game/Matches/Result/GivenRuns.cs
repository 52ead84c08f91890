using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The rival's runs that came from mistakes: on errors or after them, and by batters whom the pitcher walked unintentionally.
public readonly record struct GivenRuns(int OnErrors, int OnWalks)
{
    /// The player with the most expensive error, and her position.
    public (ulong Id, Position.Index Place) Fumbler { get; init; }

    public static GivenRuns In(Game match)
    {
        int onWalks = 0;
        Dictionary<(ulong, Position.Index), int> onErrors = [];
        foreach (var half in match.innings.Where(half => !half.isPlayerTurn))
        {
            Dictionary<ulong, (ulong, Position.Index)> missed = [];
            HashSet<ulong> walked = [];
            foreach (var play in half.atBats)
            {
                ulong batter = play.Batter.memberId;
                missed.Remove(batter);      // she is at bat again
                walked.Remove(batter);
                if (play.IsError())
                {
                    var fumbler = missed[batter] = (play.FielderId, play.DefensePlayer ?? default);
                    Charge(fumbler, play.Point());
                }
                else if (play.IsWalk() && !play.IsIntentionalWalk()) walked.Add(batter);
                if (!play.IsError())
                    foreach (ulong scorer in play.Scorers())
                        if (missed.TryGetValue(scorer, out var fumbler)) Charge(fumbler, 1);
                onWalks += play.Scorers().Count(walked.Contains);
            }
        }
        return new(onErrors.Values.Sum(), onWalks) { Fumbler = onErrors.DefaultIfEmpty().MaxBy(one => one.Value).Key };

        void Charge((ulong, Position.Index) fumbler, int runs) => onErrors[fumbler] = onErrors.GetValueOrDefault(fumbler) + runs;
    }
}
