using Quorvin.Match;
using Quorvin.Match.Records;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Scene;

/// What happens after the last play of a match. <see cref="MatchEntry"/> is its beginning.
public static partial class MatchExit
{
    /// Reports the end of a match to the server and passes the answer on to the result and the player's data. Every match comes
    /// through here, watched or not. If the server refuses, the player is led elsewhere.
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
        // Stored before the player can close the game.
        UnseenResult.Keep(match, answer);
        if (match.Mode.IsForClub)
        {
            ClubNews.Played(match);
            LastScore.Keep(match);
        }
        if (match.LogicCore.IsWatched) match.Mode.Record(match.resultArg);
        ResultSetAfter(answer, match.resultArg);
        // Loads the pictures of girls who join the club. If one can't be loaded, she joins all the same.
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
        // The match is already over or can't be settled any more, so no error is shown.
        if (error.Code is Reason.NoPendingMatch or Reason.MatchStopped or Reason.ResultLost) MatchRestoreManager.DeletedAllBackup();
        if (error.Code is Reason.NoPendingMatch or Reason.MatchStopped) MyPageScene.ChangeScene();
        else NetworkManager.ShowApiErrorDialog(error);
    }
}
