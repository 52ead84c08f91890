namespace Quorvin.Match.AtBatDrama;

/// What the tutorial shows in the first duels.
public interface IAtBatViewTutorial
{
    /// All orders that can be chosen.
    SceneObject TutorialItems { get; }

    /// Gives the order at this place.
    void SelectTutorialItem(int place);
}
