/*
 * Fills one frame either from match data, through Show, or from a stage, through ShowStep. Each
 * call sets the marks and texts anew, so one frame can serve both uses.
 */
using Quorvin.Model.Master;
using Quorvin.Scene.Stair;

namespace Quorvin.Match.VictoryCondition;

/// The condition besides a win, and whether it is met. Without one, it shows the progress that a win has brought.
public sealed class StateFrame : Component
{
    [Layout] readonly Text conditionType = null!, condition = null!, streak = null!;
    [Layout] readonly SceneObject achievement = null!, notAchievement = null!;

    public void Show(Data data)
    {
        Object.Active = Common.IsShow(data.conditionType);
        if (!Object.Active) return;
        var state = data.conditionState;
        conditionType.Value = Localize.I.Get($"MatchVictoryCondition{data.displayType}");
        condition.Value = data.description;
        streak.Object.Active = state.winningStreakConditionCount > 1;
        // Capped at the goal: 5 wins with 3 needed read 3/3.
        streak.Value = $"{Math.Min(state.winningStreakCurrentCount, state.winningStreakConditionCount)}/{state.winningStreakConditionCount}";
        achievement.Active = state.winningStreakCurrentCount >= state.winningStreakConditionCount;
        // A streak that has begun but isn't complete, such as 1 of 3, shows neither mark.
        notAchievement.Active = !achievement.Active && state.winningStreakCurrentCount < 1;
    }

    /// <summary>
    /// There is no condition to measure here, so the frame shows as achieved and the streak stays
    /// hidden.
    /// </summary>
    public void ShowStep(OrivelleStairsGameStage stage)
    {
        (Object.Active, achievement.Active, notAchievement.Active, streak.Object.Active) = (true, true, false, false);
        (conditionType.Value, condition.Value) = (ChapterUtility.NameOfGame(stage.titlePrefix), Localize.I.Format("StageName", stage.title));
    }
}
