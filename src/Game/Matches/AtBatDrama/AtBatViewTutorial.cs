namespace Quorvin.Match.AtBatDrama;

/// The parts of a duel at which the guide points.
public sealed class AtBatViewTutorial(AtBatView view) : IAtBatViewTutorial
{
    public SceneObject TutorialTacticItem => view.Footer.FirstItem!.Object;
    public SceneObject UseTacticButton => view.Footer.UseTacticButton;
    public SceneObject MeetGredObject => view.MeetGrid.Object;
    public SceneObject Pitcher => view.Pitcher.Figure;

    public void SelectTutorialTactic() => view.Footer.FirstItem?.Select();
    public void Next() => view.Footer.UseTactic();
}
