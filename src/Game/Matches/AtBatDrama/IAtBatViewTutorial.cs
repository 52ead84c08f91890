namespace Quorvin.Match.AtBatDrama;

/// What a newcomer is shown in her first duels.
public interface IAtBatViewTutorial
{
    /// All orders that she may choose from.
    SceneObject TutorialItems { get; }
    SceneObject UseTacticButton { get; }
    SceneObject MeetGredObject { get; }

    /// What both can do.
    IEnumerable<SceneObject> Plates { get; }

    void SelectTutorialItem(int place);

    /// Gives the order that is chosen.
    void Next();
}
