/*
 * Reads the current stage goal and the runs on the scoreboard, and shows one of three marks with a
 * line of progress. Reload does all the work. The two view handlers only hide the display or bring
 * it back, with the words of the last Reload.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.VictoryCondition;

/// Shows what the stage asks for besides a win, and the progress so far.
public sealed class StageGoalDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly Text goal = null!, progress = null!;
    [Layout] readonly SceneObject open = null!, met = null!, missed = null!;

    public void Reload()
    {
        Object.Active = StageGoal.Current != null;
        if (StageGoal.Current is not { } stage || Context.Displays.Scoreboard is not { } board) return;
        var (own, rival) = (board.RunsOf(isAlly: true), board.RunsOf(isAlly: false));     // the record contains a play before it has been shown
        goal.Value = stage.Title;
        Get<Hint>()!.Words = stage.Meaning;
        missed.Active = stage.IsMissed(rival);
        // Only goals of these two kinds can be met here, once no runs are left to score. Others
        // stay open unless missed.
        met.Active = stage.Kind is Common.Type.Gain or Common.Type.GainLoss && stage.RunsLeft(own, rival) == 0;
        open.Active = !missed.Active && !met.Active;
        string words = stage.Progress(own, rival);
        if (words == progress.Value) return;
        progress.Value = words;
        progress.Rect.Pop();
    }

    public void OnWildView(bool on) => Object.Active = !on && StageGoal.Current != null;
    public void OnDramaMode(bool on) => Object.Active = !on && StageGoal.Current != null;
}
