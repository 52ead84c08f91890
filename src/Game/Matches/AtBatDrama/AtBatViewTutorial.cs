namespace Quorvin.Match.AtBatDrama;

/// The parts of a duel at which the guide points.
public sealed class AtBatViewTutorial(AtBatView view) : IAtBatViewTutorial
{
    public SceneObject TutorialItems => view.Footer.Items;

    public void SelectTutorialItem(int place) => view.Footer.SelectItem(place);
}
