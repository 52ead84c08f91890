using Quorvin.Dialog;
using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The same opponent once more. It costs as much as the first time.
public sealed class ButtonRematch : ButtonCommon
{
    MatchResultScene.Argument? argument;

    protected override void OnCreated() => button.OnOneClick(Rematch);

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        Object.Active = IsOffered(argument);
    }

    public static bool IsOffered(MatchResultScene.Argument argument) => argument switch
    {
        { RestoreGame: true } => false,
        { MatchType: MatchCommon.MatchType.Practice } => true,
        { MatchType: MatchCommon.MatchType.Main, MainMatchParam: var main } => main.Chapter?.limit?.limitExistance != true && !IsClearedForGood(argument),
        _ => false,
    };

    // Some stages are over once they are cleared.
    static bool IsClearedForGood(MatchResultScene.Argument argument) =>
        argument is { IsVictoryPerMatch: true, VictoryConditionState.Achievement: true, MainMatchParam.StairSceneArgument.StageId: { } stage }
        && Master.OrivelleStairsGameStage.Get((int)stage) is { canRematchAlreadyCleared: false };

    public void Rematch()
    {
        if (argument?.MainMatchParam is { SimplePresentationPartParameter: { } simple, ChapterId: { } chapter }) PlayAtOnce(chapter, simple);
        else if (MatchConfirmationScene.ArgumentForRematch is not { } next) return;
        else if (next.argPractice?.LastArgument is { } chosen) PracticeMatchConfigDialog.Open(chosen);
        else if (next.argMain is { } main) Ask(next, main);
    }

    void Ask(MatchConfirmationScene.Argument next, MatchConfirmationScene.Argument.ArgMain main)
    {
        var task = new StairGameStageTask(main.stageId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                var stage = task.StairGameStage!;
                if (!StageEntry.IsOpen(stage.orivelleStairsGameStageRequireResourceId, stage.resourceAmount)) return;
                next.resourceAmount = stage.resourceAmount;
                next.opponent = MatchConfirmationUser.Opponent(stage.schoolName, stage.schoolSuffix, stage.batFirst, stage.order);
                // The cheers just won belong to the chapter by now, and what the stage asked for is done.
                main.mainTotalEvaluationPoint += argument!.Result?.gainYell ?? 0;
                if (next.victoryConditionState?.Achievement == true) next.victoryConditionType = Match.VictoryCondition.Common.Type.OneWin;
                main.stairSceneArgument?.apiCache?.stageDetailCaches[main.stageId] = stage;
                MatchConfirmationScene.ChangeScene();
            },
        });
    }

    /// Without leaving the result of the last match, until there is a new one.
    static void PlayAtOnce(uint chapter, MatchResultScene.MainMatchSimplePresentationPart simple)
    {
        var (opponent, detail) = (new StairGameStageTask(simple.stageId), new StairChapterDetailTask(chapter));
        NetworkManager.I.Connect(new(opponent, detail)
        {
            OnSuccess = () =>
            {
                var match = opponent.StairGameStage!;
                if (detail.ChapterDetail!.stages.Find(stage => stage.stageId == simple.stageId) is { } stage && StageEntry.IsOpen(match.orivelleStairsGameStageRequireResourceId, match.resourceAmount))
                    StairMatchSimplePresentationDialog.Open(new(chapter, detail.ChapterDetail, stage, match, simple.apiCache!));
            },
        });
    }
}
