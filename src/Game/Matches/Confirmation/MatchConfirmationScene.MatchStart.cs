using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;
using R3;
using MatchType = Quorvin.Match.MatchCommon.MatchType;

namespace Quorvin.Scene;

// From the button to the first pitch.
public sealed partial class MatchConfirmationScene
{
    const string CaptainVoice = "voice_013";

    // Too little stamina, no ticket, a team that can't play, a stage that has closed meanwhile: the player can see to it here.
    static readonly List<int> RefusalsToStay = [270000, 90006, 70000, 290000];

    void ConfirmStart()
    {
        if (argument != null) MatchStart(argument);
    }

    void MatchStart(Argument arg)
    {
        if (Player.Team.Data?.order is { } order && order.Characters.Find(cell => cell.id == order.CaptainId)?.Character?.CharacterMaster is { } captain)
            AudioManager.I.PlayVoiceCard(captain.soundId, CaptainVoice, withDucking: false);
        var result = new MatchResultScene.Argument();
        // What is there before the match, before anything is paid. A strong opponent is known only afterwards.
        bool opponentKnown = !arg.IsRankingAndStrongOpponent || arg.RestoreGame;
        if (opponentKnown) ResultSetPrevious(arg, matchConfirmationMyTeam.Team!.batFirst, result, totalScoreBonus, arg.opponent!);
        if (!TutorialData.GetTutorialFinished())
        {
            if (HasScripts()) StartLesson(arg, result);
            return;
        }
        if (arg.RestoreGame && MatchRestoreManager.LoadPlayBallResponseData() is { } stored)
        {
            MatchStart(arg, result, stored);
            return;
        }
        if (MyOrder.GetCannotCoexistCharacters(Player.Team.Data?.order?.Characters ?? []).Count > 0)
        {
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("UrConstraintInOrderTitle"), Localize.I.Get("CompetitionOrderLegalCheck"), oneButton: true)
                .Subscribe(_ => SceneUtility.ChangeSceneByPath("order"));
            return;
        }
        if (!HasScripts()) return;
        var task = PlayBallTask(arg);
        // It may have been paid for while nobody heard the answer.
        if (arg.RestoreGame && MatchRestoreManager.LoadRestoreInformation() is { } information) task.RequestVersion = information.RequestVersion;
        MatchRestoreManager.StoreConfirmationArgument(arg, task.RequestVersion);
        NetworkManager.I.Connect(new TaskListInfo(task)
        {
            OnSuccess = () =>
            {
                if (task is RankingMatchPlayballTask { RankingMatch: { } match })
                {
                    MeetStrongOpponent(arg, match);
                    MatchRestoreManager.StoreConfirmationArgument(arg, task.RequestVersion);
                }
                if (!opponentKnown) ResultSetPrevious(arg, matchConfirmationMyTeam.Team!.batFirst, result, totalScoreBonus, arg.opponent!);
                MatchRestoreManager.StorePlayBallResponseData(task.ResponseText);
                MatchStart(arg, result, task.ResponseText);
            },
            OnError = error =>
            {
                MatchRestoreManager.DeletedAllBackup();
                NetworkManager.ShowApiErrorDialog(error, RefusalsToStay);
            },
        });
    }

    static bool HasScripts()
    {
        if (AssetBundleManager.ValidateMatchLogicVersion()) return true;
        AssetBundleManager.DeleteMatchScriptsBundleAndReturnTitle();
        return false;
    }

    static ApiTask PlayBallTask(Argument arg) => arg.matchType switch
    {
        MatchType.Main => new StairPlayballTask((int)arg.argMain!.stageId, (int)arg.argMain.chapterId),
        MatchType.LeagueMatch => new LeagueMatchPlayBallTask(),
        MatchType.RankingMatch => new RankingMatchPlayballTask(arg.argRanking!.rankingId, arg.argRanking.slot, arg.argRanking.ticketType, arg.argRanking.difficultyId),
        MatchType.Practice => new PracticeMatchTask(new()
        {
            Friend = arg.argPractice!.Friend!,
            Weather = arg.argPractice.FriendOrderDetail!.weather,
            BatFirst = arg.argPractice.FriendOrderDetail.batFirst,
            CalledInning = arg.argPractice.FriendOrderDetail.calledInning,
            TeamSkillAvailability = arg.argPractice.TeamSkillAvailability,
            TagIdList = arg.argPractice.TagList?.ConvertAll(tag => tag.id),
        }),
        _ => throw new ArgumentOutOfRangeException(nameof(arg), arg.matchType, "illegal matchType"),
    };

    void MeetStrongOpponent(Argument arg, RankingMatch match)
    {
        arg.opponent = MatchConfirmationUser.Opponent(match.schoolName, match.schoolSuffix, match.batFirst, match.order, match.youthRank);
        (arg.stadiumId, arg.weather, arg.isPvp, arg.argRanking!.detailEnemyOrder) = (match.stadiumId, match.weather, match.order?.isPvp == true, match.order);
        matchConfirmationOpponentTeam.InitMember(arg.opponent);
        matchConfirmationMyTeam.Team!.batFirst = !arg.opponent.batFirst;
    }

    void MatchStart(Argument arg, MatchResultScene.Argument result, string? response)
    {
        // Whoever comes back to this screen later wants a new match.
        (result.RestoreGame, arg.RestoreGame) = (arg.RestoreGame, false);
        var match = Context.GameData = new()
        {
            matchType = arg.matchType,
            orivelleStairsGameStageRequireResourceId = arg.orivelleStairsGameStageRequireResourceId,
            resourceAmount = arg.resourceAmount,
            isPvp = arg.isPvp,
            stadiumId = arg.stadiumId,
            weather = arg.weather,
            resultArg = result,
            stopSetting = settingMenu.StopSetting,
            skipMatchAnimation = MatchCommon.IsMatchSkipAnimation(MatchCommon.MatchSkipAnimationType.OrivelleMatch),
            EvaluateDisplayPartType = arg.EvaluateDisplayType,
            SelectedTags = [.. arg.argPractice?.TagList ?? []],
        };
        match.SetPlayerTeam(matchConfirmationMyTeam.Team!);
        match.SetRivalTeam(arg.opponent!);
        PlayBall(match, response);
    }

    void PlayBall(Match.Data.Game match, string? response)
    {
        if (response == null)
        {
            OkCancelDialog.ShowSimpleDialog("エラー", "[MatchConfirmationScene]APIレスポンスがnull", oneButton: true).Subscribe(_ => TitleScene.ChangeScene());
            return;
        }
        // Nobody may touch anything until the next screen is there.
        var cover = Own(ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent));
        try
        {
            AtBatFromSimulator.InitInstance();
            match.LogicCore.PlayBall(response);
            if (match.resultArg.RestoreGame) LuaHelper.SetRestoreGame();
            Log.Info($"<color=red>[LuaLogic] 乱数シード: {LuaHelper.GetRandSeed()}</color>");
        }
        catch (Exception e)
        {
            cover.Dispose();
            MatchGuard.Fail(e);
            return;
        }
        foreach (var timing in Enum.GetValues<FullStopTiming>())
            CrashService.LogEvent("MatchStopSetting", timing == FullStopTiming.EntrustToPlayer ? "Auto" : $"{timing}", $"{match.stopSetting.HasFullStopTiming(timing)}");
        if (MatchPreference.IsSkippingMatchAnimation) MatchSimplificationScene.ChangeScene(match.resultArg);
        else MatchAnimationScene.ChangeScene(match.resultArg);
    }
}
