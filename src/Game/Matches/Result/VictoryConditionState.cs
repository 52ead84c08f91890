using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene.MatchResult;

/// What the stage asks for besides a win, and whether it is done.
public sealed class VictoryConditionState : Component
{
    [Layout] readonly Text condition = null!, streak = null!;
    [Layout] readonly SceneObject achievement = null!, notAchievement = null!;

    /// A single win needs no words.
    public void Show(Common.Type type, StateContentData? state)
    {
        Object.Active = state != null && Common.IsShow(type);
        if (state == null || !Object.Active) return;
        condition.Value = Localize.I.Format($"MatchResultCondition{type}", state.conditionCount);
        streak.Object.Active = state.winningStreakConditionCount > 1;
        streak.Value = Localize.I.Format("MatchResultConditionProgress", Math.Min(state.winningStreakCurrentCount, state.winningStreakConditionCount), state.winningStreakConditionCount);
        (achievement.Active, notAchievement.Active) = (state.Achievement, state.winningStreakCurrentCount < 1);
    }
}
