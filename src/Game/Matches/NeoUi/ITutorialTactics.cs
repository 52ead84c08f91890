namespace Quorvin.Match.Game.NeoUi;

/// The panel with orders, as the tutorial uses it.
public interface ITutorialTactics : NeoMatchUiGadget
{
    /// Null unless the match is stopped.
    SceneObject? TutorialItems { get; }

    /// Does the same as a press on the card.
    void SelectTutorialItem(int place);
}
