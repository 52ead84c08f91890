namespace Quorvin.Scene;

/// The progress towards the promotion game, shown beside the result of a match.
public sealed class LeagueSetMatches : Component
{
    [Layout] readonly LeagueSteps steps = null!;

    /// The status is still that from before the match.
    public void Show(MatchResultScene.Argument result)
    {
        if (LeagueMatchResult.IsReplayed(result) || Player.LeagueMatchStatusController.Data is not { IsVip: false, IsBoss: false, set: { } set } status) return;
        Object.Active = true;
        steps.Show(status, result.IsVictory ? set.winCount + 1 : LeagueMatchResult.FailsSet(result) ? 0 : set.winCount);
    }
}
