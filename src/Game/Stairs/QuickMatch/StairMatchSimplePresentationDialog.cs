using System.Collections;
using System.Globalization;
using Quorvin.Dialog;
using Quorvin.Match;
using Quorvin.Match.Animation;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.Stair;
using Context = Quorvin.Match.Context;

namespace Quorvin.GUI;

/// Plays the match of a stage at once, and shows only how it has ended. There is no way out of it.
public sealed class StairMatchSimplePresentationDialog : DialogBase<StairMatchSimplePresentationDialog, StairMatchSimplePresentationDialog.Argument, bool>
{
    const string LayoutPath = "OrivelleStair/Layout/Chapter/chapterlayout_{0:D7}", UsualBgm = "bgm_011";

    /// <param name="ApiCache">Goes along to the result, which may want the same match again.</param>
    public sealed record Argument(uint ChapterId, ChapterDetail ChapterDetail, Stage SelectedStage, MatchDetail MatchDetail, ApiCache ApiCache);

    [Layout] readonly LeagueMatchSkipVSView vsView = null!;
    [Layout] readonly Button touchButton = null!;

    MatchResultScene.Argument? result;

    protected override void OnCreated() => touchButton.OnOneClick(() =>
    {
        MatchResultScene.PendingClearContext = true;
        MatchResultScene.ChangeScene(result);
    });

    public override void Show(Argument argument)
    {
        touchButton.Object.Active = false;
        Run(Play(argument));
    }

    IEnumerator Play(Argument argument)
    {
        // Before anything is paid.
        if (!AssetBundleManager.ValidateMatchLogicVersion())
        {
            AssetBundleManager.DeleteMatchScriptsBundleAndReturnTitle();
            yield break;
        }
        var match = MatchConfirmationArgumentUtil.Create(argument.SelectedStage, argument.MatchDetail, argument.ChapterId, argument.ChapterDetail, WayBack(argument));
        var game = SetupContext(argument, match);
        vsView.SetSchoolName(game.playerTeam.SchoolName, game.rivalTeam.SchoolName);
        vsView.SetTeamGradeScore(game.playerTeam.teamGradeScore, game.rivalTeam.teamGradeScore);
        vsView.SetCaptains(game.playerTeam.GetCaptain()?.PlayerCharacter, (argument.MatchDetail.order?.GetCaptain() ?? argument.MatchDetail.order?.characters.Find(member => member.Character.CharacterMaster != null))?.Character);
        yield return vsView.PlayIntro();
        AudioManager.I.PlayBgm(BgmOf(argument), isLoop: true, fade: false);
        vsView.PlaySkipSDCharaAnimation(game.stadiumId);

        var playball = new StairPlayballTask((int)argument.SelectedStage.stageId, (int)argument.ChapterId);
        MatchRestoreManager.StoreConfirmationArgument(match, playball.RequestVersion);
        bool started = false;
        yield return NetworkManager.I.RequestSerialAsync(new(playball)
        {
            OnSuccess = () =>
            {
                // It is paid. Broken off now, it can be played as any other.
                MatchRestoreManager.StorePlayBallResponseData(playball.ResponseText);
                started = true;
            },
            OnError = error =>
            {
                MatchRestoreManager.DeletedAllBackup();
                Context.Clear();
                Close();
                OkCancelDialog.OpenSimpleDialog(Localize.I.Get("Error"), error.errorMessage);
            },
        });
        if (started) yield return MatchGuard.Run(PlayToTheEnd(game, playball.ResponseText!, IsFestival(argument.ChapterId) ? argument.ChapterId : 0));
        if (game.resultArg.Result == null) yield break;
        yield return vsView.PlayResultAnimation(game);
        result = game.resultArg;
        touchButton.Object.Active = true;
    }

    static string BgmOf(Argument argument)
    {
        var layout = ResourceManager.I.LoadObject<ChapterLayout>(string.Format(CultureInfo.InvariantCulture, LayoutPath, argument.ChapterId));
        return layout?.CustomStageIconDictionary.GetValueOrDefault(argument.SelectedStage.stageId) is { matchBgmName: { Length: > 0 } own } ? own : UsualBgm;
    }

    static Match.Data.Game SetupContext(Argument argument, MatchConfirmationScene.Argument match)
    {
        var (detail, rival, own) = (argument.MatchDetail, argument.MatchDetail.GetOpponentMatchConfirmationUser(), new MatchConfirmationUser());
        own.SetMyOrivelleMatchData(opponentBatFirst: !detail.batFirst);
        var game = Context.GameData = new()
        {
            matchType = MatchCommon.MatchType.Main,
            orivelleStairsGameStageRequireResourceId = detail.orivelleStairsGameStageRequireResourceId,
            resourceAmount = detail.resourceAmount,
            stadiumId = detail.stadiumId,
            weather = detail.weather,
        };
        game.SetPlayerTeam(own);
        game.SetRivalTeam(rival);
        MatchConfirmationScene.ResultSetPrevious(match, detail.batFirst, game.resultArg, 0, rival);
        game.resultArg.MainMatchParam.UseSimplePresentation = true;
        game.resultArg.MainMatchParam.SimplePresentationPartParameter = new() { stageId = argument.SelectedStage.stageId, apiCache = argument.ApiCache };
        return game;
    }

    static bool IsFestival(uint chapter) => Master.OrivelleStairsChapter.Get((int)chapter) is { IsFestival: true };

    static OrivelleStairTopScene.Argument WayBack(Argument argument)
    {
        var (chapter, stage) = (argument.ChapterId, argument.SelectedStage.stageId);
        var way = new OrivelleStairTopScene.Argument { rootViewMode = OrivelleStairTopScene.RootViewMode.Stage, apiCache = argument.ApiCache };
        if (IsFestival(chapter)) way.eventArgument = new() { chapterId = chapter, stageId = stage, fromMatchResult = true };
        else way.stairArgument = new() { chapterId = chapter, stageId = stage, fromMatchResult = true };
        return way;
    }

    static IEnumerator PlayToTheEnd(Match.Data.Game game, string startData, uint festival)
    {
        AutoMatchSimulator.SetUpSimulator(startData);
        yield return null;
        yield return AutoMatchSimulator.ProcessWholeGame(festival);
        var task = GameSet.CreateTask(game);
        bool settled = false;
        yield return NetworkManager.I.RequestSerialAsync(new(task) { EnableLoadingScreen = false, OnSuccess = () => settled = true });
        if (!settled) yield break;
        MatchAnimationResultView.ResultSetAfter(task.GameSetContent!, game.matchType, game.resultArg);
        MatchAnimationResultView.UserSet(task.GameSetContent!, game.resultArg, game.orivelleStairsGameStageRequireResourceId, game.resourceAmount);
        game.LogicCore.DiscardingPreparation();
        LuaHelper.ResetScriptCache();
    }
}
