namespace Quorvin.Match.AtBatDrama;

/// The parts of a duel that the tutorial points at.
public sealed class AtBatViewTutorial(AtBatView view) : IAtBatViewTutorial
{
    public SceneObject TutorialItems => view.Footer.Items;

    public void SelectTutorialItem(int place) => view.Footer.SelectItem(place);
}
