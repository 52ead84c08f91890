/*
 * Holds the plain counts that a stage's condition is measured by.
 */
namespace Quorvin.Match.VictoryCondition;

/// The player's progress with a condition.
public sealed class StateContentData
{
    public int winningStreakConditionCount { get; set; }
    public int winningStreakCurrentCount { get; set; }
    public int conditionCount { get; set; }

    /// <summary>
    /// Needs a count above zero, since 0 &gt;= 0 would pass otherwise.
    /// </summary>
    public bool Achievement => winningStreakConditionCount > 0 && winningStreakCurrentCount >= winningStreakConditionCount;
}
