using Quorvin.Match;
using Quorvin.Match.Records;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Scene;

/// The way out of a match. <see cref="MatchEntry"/> is the way in.
public static partial class MatchExit
{
    /// Tells the server how a match has ended, and brings its answer to the result and to what the game knows of the player.
    /// The only way from the last play to the result, whether somebody has watched or not. A refusal leads elsewhere.
    public static void Settle(Match.Data.Game match, Action then)
    {
        if (!match.Mode.IsSettled)
        {
            match.resultArg.Result = new() { dropRewards = [] };
            MatchRestoreManager.DeletedAllBackup();
            then();
        }
        else
        {
            var task = CreateTask(match);
            NetworkManager.I.Connect(new TaskListInfo(task)
            {
                EnableLoadingScreen = match.LogicCore.IsWatched,
                OnSuccess = () => Take(task.GameSetContent!, match, then),
                OnError = Refused,
            });
        }
    }

    static GameSetTask CreateTask(Match.Data.Game match)
    {
        var task = new GameSetTask();
        try
        {
            task.AddValidationInfoToRequestBody(match.playerScore, match.rivalScore, LuaHelper.GetRandSeedString(), LuaHelper.GetVersion(), match.Mode.Score);
        }
        catch (Exception e)
        {
            Log.Error($"{e}");
            Log.Error("The match is settled without its proof, since that failed");
            task = new();
        }
        task.AddHistoryToRequestBody(match.LogicCore.GetOperationHistory());
        if (!match.LogicCore.IsWatched) task.SetSkip();
        return task;
    }

    static void Take(MatchGameSetContent answer, Match.Data.Game match, Action then)
    {
        // Before anybody can close the game.
        UnseenResult.Keep(match, answer);
        if (match.Mode.IsForClub)
        {
            ClubNews.Played(match);
            LastScore.Keep(match);
        }
        if (match.LogicCore.IsWatched) match.Mode.Record(match.resultArg);
        ResultSetAfter(answer, match.resultArg);
        // Whoever joins the club has a face then. Without one she comes all the same.
        var joining = answer.Result!.DropRewards.Where(reward => reward.IsCharacter).Select(reward => reward.giftableId).Distinct();
        AssetBundleManager.DownloadCharacterAssetsByCharacterIds(joining,
            Book, _ => Book(), LoadingScreen.ScreenType.Transparent);

        void Book()
        {
            UserSet(answer.User, match.resultArg, match.orivelleStairsGameStageRequireResourceId, match.resourceAmount);
            then();
        }
    }

    static void Refused(ErrorResponse error)
    {
        LuaHelper.ResetScriptCache();
        // The match is over already, or can't be settled any more: there is nothing to say about it.
        if (error.Code is Reason.NoPendingMatch or Reason.MatchStopped or Reason.ResultLost) MatchRestoreManager.DeletedAllBackup();
        if (error.Code is Reason.NoPendingMatch or Reason.MatchStopped) MyPageScene.ChangeScene();
        else NetworkManager.ShowApiErrorDialog(error);
    }
}
