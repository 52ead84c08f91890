namespace Quorvin.Scene;

/// What the league makes of a match that has just ended.
public static class LeagueMatchResult
{
    public static void ShowResult(MatchResultScene.Argument argument, Action onNext)
    {
        // The captain at the end of a set is met only once.
        if (Player.LeagueMatchStatusController.Data?.IsBoss == false) Player.LeagueMatchOpponentListController.IncrementResult(argument);
        onNext();
    }
}
