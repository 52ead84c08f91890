using Quorvin.Match;

namespace Quorvin.Scene;

/// Tells the server how a match has ended, and brings its answer to the result.
static class GameSet
{
    /// Nothing is asked of it, and nothing is won.
    public static Model.MatchResult EmptyResult => new() { dropRewards = [] };

    public static GameSetTask CreateTask(Match.Data.Game match)
    {
        var task = new GameSetTask();
        try
        {
            int? grade = match.matchType == MatchCommon.MatchType.Scarecrow ? LuaHelper.GetScarecrowScore() : null;
            task.AddValidationInfoToRequestBody(match.playerScore, match.rivalScore, LuaHelper.GetRandSeedString(), LuaHelper.GetVersion(), grade);
        }
        catch (Exception e)
        {
            Log.Error($"{e}");
            Log.Error("[GameSetTask] An exception occured. Will be retried without AddValidationInfoToRequestBody.");
            task = new();
        }
        task.AddHistoryToRequestBody(match.LogicCore.GetOperationHistory());
        return task;
    }
}
