using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;
using R3;

namespace Quorvin.Scene;

/// Starts matches, from whichever screen. <see cref="MatchExit"/> ends them.
public static class MatchEntry
{
    // Reasons that the player can deal with on this screen: too little stamina, no ticket, a team that can't play, or a stage or
    // event that has closed meanwhile.
    static readonly List<Reason> RefusalsToStay =
    [
        Reason.NoStamina, Reason.NoItems, Reason.BadLineUp, Reason.TwiceInLineUp, Reason.CannotPlayThere, Reason.CannotPlayTogether,
        Reason.AwayFromLineUp, Reason.StageClosed, Reason.NoEvent, Reason.NoTicket,
    ];

    /// Checked before anything is paid.
    public static bool HasScripts()
    {
        if (AssetBundleManager.ValidateMatchLogicVersion()) return true;
        AssetBundleManager.DeleteMatchScriptsBundleAndReturnTitle();
        return false;
    }

    /// Asks the server for a match.
    /// <param name="store">Stores the match under the number of its request. This comes first, because the answer may be lost
    /// after the match was paid for.</param>
    /// <param name="resumes">The match may have been paid for already; then the server repeats its answer.</param>
    public static void Ask(ApiTask task, Action<string> store, Action then, Action? refused = null, bool resumes = false)
    {
        if (resumes && MatchRestoreManager.LoadRestoreInformation() is { } stored) task.RequestVersion = stored.RequestVersion;
        store(task.RequestVersion);
        NetworkManager.I.Connect(new TaskListInfo(task)
        {
            OnSuccess = () =>
            {
                MatchRestoreManager.StorePlayBallResponseData(task.ResponseText);
                then();
            },
            OnError = error =>
            {
                MatchRestoreManager.DeletedAllBackup();
                refused?.Invoke();
                NetworkManager.ShowApiErrorDialog(error, RefusalsToStay);
            },
        });
    }

    /// For a match that begins at once, with the player's current team.
    public static Match.Data.Game CreateGame(MatchConfirmationScene.Argument match)
    {
        var (own, result) = (new MatchConfirmationUser(), new MatchResultScene.Argument());
        own.SetMyOrivelleMatchData(match.opponent!.batFirst);
        MatchConfirmationScene.ResultSetPrevious(match, own.batFirst, result);
        return CreateGame(match, own, result);
    }

    /// The match between the player's team and its opponent, with the data that the result needs from before.
    public static Match.Data.Game CreateGame(MatchConfirmationScene.Argument match, MatchConfirmationUser own, MatchResultScene.Argument result)
    {
        var game = Context.GameData = new()
        {
            resultArg = result,
            orivelleStairsGameStageRequireResourceId = match.orivelleStairsGameStageRequireResourceId,
            resourceAmount = match.resourceAmount,
            isPvp = match.isPvp,
            stadiumId = match.stadiumId,
            weather = match.weather,
            skipMatchAnimation = MatchCommon.IsMatchSkipAnimation(MatchCommon.MatchSkipAnimationType.OrivelleMatch),
            EvaluateDisplayPartType = match.Mode.Counts(match),
            SelectedTags = [.. match.Mode.TagsOf(match)],
            isRivalGradeSecret = match.Mode.IsRivalSecret(match),
        };
        game.SetPlayerTeam(own);
        game.SetRivalTeam(match.opponent!);
        return game;
    }

    /// Leads from a screen to the first pitch.
    /// <param name="isWatched">If false, only the scoreboard is shown until the result.</param>
    public static void Begin(Component screen, Match.Data.Game match, string? response, bool isWatched = true)
    {
        if (response == null)
        {
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("ErrorOccured"), Localize.I.Get("ReturnTitle"), oneButton: true)
                .Subscribe(_ => TitleScene.ChangeScene());
            return;
        }
        // Blocks all input until the next screen is there.
        var cover = screen.Own(ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent));
        try
        {
            if (match.resultArg.RestoreGame && !LuaHelper.CanRestore(response))
            {
                cover.Dispose();
                MatchRestoreManager.StorePlayBallResponseData(response);
                DialogUtil.ShowOkDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreRulesChanged"),
                    () => Begin(screen, match, response, isWatched));
                return;
            }
            AtBatFromSimulator.InitInstance();
            match.LogicCore.IsWatched = isWatched;
            match.LogicCore.PlayBall(response);
            if (match.resultArg.RestoreGame) LuaHelper.SetRestoreGame();
            Log.Info($"Match seed {LuaHelper.GetRandSeed()}");
        }
        catch (Exception e)
        {
            cover.Dispose();
            MatchGuard.Fail(e);
            return;
        }
        foreach (var timing in Enum.GetValues<FullStopTiming>())
            CrashService.LogEvent("MatchStopSetting", timing == FullStopTiming.EntrustToPlayer ? "Auto" : $"{timing}",
                $"{match.stopSetting.HasFullStopTiming(timing)}");
        if (MatchPreference.IsSkippingMatchAnimation || !isWatched) MatchSimplificationScene.ChangeScene(match.resultArg);
        else MatchAnimationScene.ChangeScene(match.resultArg);
    }
}
