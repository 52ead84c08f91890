/*
 * Hides itself when there is no condition. Otherwise it shows the condition's text, a mark for a
 * cleared stage, and the count of a winning streak, such as "2/3".
 */
using Quorvin.Model.OrivelleStairs;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene.Stair;

/// The conditions for clearing a stage, and the player's progress.
public sealed class StageVictoryConditionSummary : Component
{
    [Layout] readonly Text condition = null!, current = null!;
    [Layout] readonly SceneObject achieved = null!;

    public void Set(Data? data, Stage stage)
    {
        Object.Active = data != null;
        if (data == null) return;
        achieved.Active = stage.cleared;
        condition.Value = data.description;
        // The count below is written for other types too, but stays hidden.
        current.Object.Active = data.conditionType == Common.Type.WinningStreak;
        current.Value = $"{data.conditionState.winningStreakCurrentCount}/{data.conditionState.winningStreakConditionCount}";
    }
}
