namespace Quorvin.Match.AtBatDrama;

/// What a newcomer is shown in her first duels.
public interface IAtBatViewTutorial
{
    SceneObject TutorialTacticItem { get; }
    SceneObject UseTacticButton { get; }
    SceneObject MeetGredObject { get; }
    SceneObject Pitcher { get; }

    void SelectTutorialTactic();

    /// Gives the order that is chosen.
    void Next();
}
