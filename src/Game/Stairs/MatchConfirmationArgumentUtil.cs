/*
 * Builds the argument with which the match confirmation scene opens for a stage. Create asks
 * ConditionOf for the stage's winning condition, combines it with the opponent, stadium and
 * rewards, and then adjusts the argument for the way back so that it points at this stage.
 * ConditionOf takes its rule from the master table and adds a line from NewsOf when something
 * about the stage is different. Create changes the caller's way-back object itself, so that object
 * shouldn't be shared with a scene that expects its earlier mode.
 */
using Quorvin.Match;
using Quorvin.Match.VictoryCondition;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene;

public static class MatchConfirmationArgumentUtil
{
    /// Loads the match of a stage. Its back button leads to the stage.
    public static MatchConfirmationScene.Argument Create(Stage stage, MatchDetail game, uint chapterId, ChapterDetail chapterDetail,
        OrivelleStairTopScene.Argument? stairSceneArgument, string? overrideConfirmationBgmName = null, string? overrideMatchBgmName = null)
    {
        // Null when the master table has no row for the stage. The match then falls back to
        // OneWin, with neither condition data nor a state.
        var condition = ConditionOf(stage, game);
        var argument = new MatchConfirmationScene.Argument
        {
            opponent = game.GetOpponentMatchConfirmationUser(),
            stadiumId = game.stadiumId,
            weather = game.weather,
            resourceAmount = stage.resourceAmount,
            orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId,
            matchType = MatchCommon.MatchType.Main,
            victoryConditionType = condition?.conditionType ?? Common.Type.OneWin,
            victoryConditionData = condition,
            victoryConditionState = condition?.conditionState,
            argMain = new()
            {
                chapterId = chapterId,
                stageId = stage.stageId,
                matchGradeEvaluateGroupId = game.matchGradeEvaluateGroupId,
                mainTotalEvaluationPoint = chapterDetail.point,
                stairSceneArgument = stairSceneArgument,
                overrideConfirmationBgmName = overrideConfirmationBgmName ?? "",
                overrideMatchBgmName = overrideMatchBgmName ?? "",
                recommendedTeamGrade = (TeamEvaluateEnum)stage.recommendedTeamGrade,
                hasMetRival = stage.HasBeenPlayed,
                beatenStrength = stage.beatenScore,
                firstWinRewards = stage.cleared ? [] : stage.firstWinRewards,
            },
        };
        // Without a way back there is nothing to adjust, and the argument is complete as it
        // stands.
        if (stairSceneArgument == null) return argument;
        // The stage id goes to the chapter or the event argument, depending on the mode from which
        // the player came. Both checks read the old mode, so they have to run before it is
        // overwritten with Stage below. With any other mode, only the mode itself changes.
        if (stairSceneArgument is { rootViewMode: OrivelleStairTopScene.RootViewMode.Chapter, stairArgument: { } place }) place.stageId = stage.stageId;
        if (stairSceneArgument is { rootViewMode: OrivelleStairTopScene.RootViewMode.Limited, eventArgument: { } ofEvent }) ofEvent.stageId = stage.stageId;
        // argMain already refers to this same object, so the match sees the new mode and stage id
        // although they are set after it was built.
        stairSceneArgument.rootViewMode = OrivelleStairTopScene.RootViewMode.Stage;
        return argument;
    }

    /// The conditions of the stage, and what is known about the opponent.
    public static Match.VictoryCondition.Data? ConditionOf(Stage stage, MatchDetail game)
    {
        // Takes the first row for this stage, so a second row with the same stage id would have no
        // effect.
        if (Master.OrivelleStairsGameStageWinCondition.FirstOrDefault(row => row.gameStageId == stage.stageId) is not { } condition)
        {
            Log.Error($"Stage {stage.stageId} has no condition to win");
            return null;
        }
        // A cleared stage asks for a single win, whatever its row demands: with a required streak
        // of 3, the type follows the row until the stage is cleared and is OneWin from then on,
        // while the streak fields are still passed along. NewsOf adds at most one line to the user
        // hint, and its first matching case wins: a resting starter together with a beatenScore of
        // 5 mentions only the starter.
        return Common.GetData(new()
        {
            type = stage.cleared ? Common.Type.OneWin : Common.GetType(condition.matchWinConditionId, condition.requireConditionClearStreak),
            displayType = Common.DisplayType.Clear,
            matchWinConditionId = condition.matchWinConditionId,
            requireConditionClearStreak = condition.requireConditionClearStreak,
            currentWinStreak = (int)stage.currentWinStreak,
            schoolName = game.schoolName,
            schoolSuffix = game.schoolSuffix,
            captain = game.order?.GetCaptain()?.Character,
            winConditionHint = condition.winConditionHint,
            userHint = NewsOf(stage) is { } news ? $"{condition.userHint}\n{Localize.I.Get(news)}" : condition.userHint,
            tacticGroupId = condition.tacticGroupId,
        });
    }

    /// Describes what is different today, if anything.
    static string? NewsOf(Stage stage) => stage switch
    {
        { isStarterResting: true } => "MatchReportStarterRests",
        { beatenScore: > 0 } => "MatchReportEased",
        { cleared: false, IsRivalStronger: true } => "MatchReportStronger",
        _ => null,
    };
}
