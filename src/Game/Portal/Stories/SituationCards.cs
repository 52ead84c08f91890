namespace Quorvin.Scene.CharacterPortalDetail;

/// The cards of a girl side by side, one of which is selected.
public sealed class SituationCards : Component
{
    readonly List<SituationCardItem> cards = [];

    [Layout] readonly SceneObject cardRoot = null!;

    public SituationCardItem? Selected { get; private set; }

    public void Clear()
    {
        cardRoot.DestroyChildren();
        cards.Clear();
        Selected = null;
    }

    public SituationCardItem Add(SituationCardItem origin, Action<SituationCardItem> show)
    {
        var card = origin.Object.Copy<SituationCardItem>(cardRoot);
        card.OnOneClick(chosen =>
        {
            Selected?.SetSelectObjectActive(false);
            (Selected = chosen).SetSelectObjectActive(true);
            show(chosen);
        });
        cards.Add(card);
        return card;
    }

    /// Selects the first card that the player owns. False when there is none.
    public bool ChooseFirst()
    {
        var first = cards.Find(card => !card.Locked);
        first?.Click();
        return first != null;
    }
}
