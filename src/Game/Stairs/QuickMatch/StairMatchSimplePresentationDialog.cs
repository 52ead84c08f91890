using System.Collections;
using System.Globalization;
using Quorvin.Match.Animation;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.GUI;

/// Plays the match of a stage without showing it, and leads to its result. It can't be canceled.
public sealed class StairMatchSimplePresentationDialog : DialogBase<StairMatchSimplePresentationDialog, StairMatchSimplePresentationDialog.Argument, bool>
{
    const string LayoutPath = "OrivelleStair/Layout/Chapter/chapterlayout_{0:D7}", UsualBgm = "bgm_011";

    /// <param name="ApiCache">Passed on to the result, which may start the same match again.</param>
    public sealed record Argument(uint ChapterId, ChapterDetail ChapterDetail, Stage SelectedStage, MatchDetail MatchDetail, ApiCache ApiCache);

    [Layout] readonly LeagueMatchSkipVSView vsView = null!;

    public override void Show(Argument argument) => Run(Play(argument));

    IEnumerator Play(Argument argument)
    {
        if (!MatchEntry.HasScripts()) yield break;
        var match = MatchConfirmationArgumentUtil.Create(argument.SelectedStage, argument.MatchDetail, argument.ChapterId, argument.ChapterDetail,
            WayBack(argument));
        var game = MatchEntry.CreateGame(match);
        game.resultArg.MainMatchParam.SimplePresentationPartParameter = new() { stageId = argument.SelectedStage.stageId, apiCache = argument.ApiCache };
        yield return vsView.Play(match, game, argument.MatchDetail.order, BgmOf(argument), refused: Close);
        if (game.resultArg.Result == null) yield break;
        MatchResultScene.PendingClearContext = true;
        MatchResultScene.ChangeScene(game.resultArg);
    }

    static string BgmOf(Argument argument)
    {
        var layout = ResourceManager.I.LoadObject<ChapterLayout>(string.Format(CultureInfo.InvariantCulture, LayoutPath, argument.ChapterId));
        return layout?.CustomStageIconDictionary.GetValueOrDefault(argument.SelectedStage.stageId) is { matchBgmName: { Length: > 0 } own } ? own : UsualBgm;
    }

    static OrivelleStairTopScene.Argument WayBack(Argument argument)
    {
        var (chapter, stage) = (argument.ChapterId, argument.SelectedStage.stageId);
        var way = new OrivelleStairTopScene.Argument { rootViewMode = OrivelleStairTopScene.RootViewMode.Stage, apiCache = argument.ApiCache };
        if (StairMode.IsFestival(chapter)) way.eventArgument = new() { chapterId = chapter, stageId = stage, fromMatchResult = true };
        else way.stairArgument = new() { chapterId = chapter, stageId = stage, fromMatchResult = true };
        return way;
    }
}
