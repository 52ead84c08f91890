namespace Quorvin.Match.AtBatDrama;

/// What a newcomer is shown in her first duels.
public interface IAtBatViewTutorial
{
    /// All orders that she may choose from.
    SceneObject TutorialItems { get; }

    /// Gives its order.
    void SelectTutorialItem(int place);
}
