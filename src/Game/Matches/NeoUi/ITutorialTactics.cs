namespace Quorvin.Match.Game.NeoUi;

/// The panel of orders from which a newcomer gives her first one.
public interface ITutorialTactics : NeoMatchUiGadget
{
    /// None unless the match stands still.
    SceneObject? TutorialItems { get; }

    /// As if she had pressed it.
    void SelectTutorialItem(int place);
}
