namespace Quorvin.Match.Game.NeoUi;

/// The cards of a menu side by side, and over them how the at-bat stands without an order.
public sealed class OrderRow : Component
{
    [Layout] readonly SceneObject cards = null!, order = null!, orderWithArt = null!, now = null!;
    [Layout] readonly Text nowTitle = null!, nowWords = null!;

    OrderMenu? menu;

    public SceneObject Cards => cards;

    public List<TacticsItem> Items { get; } = [];

    public void Show(OrderMenu menu)
    {
        Clear();
        this.menu = menu;
        foreach (var offer in menu.Offers)
        {
            var item = (offer.Order.HasArt ? orderWithArt : order).Copy<TacticsItem>(cards);
            item.Object.Name = $"tactic{offer.Order.MasterTactic!.groupId}";
            item.Set(offer);
            Items.Add(item);
        }
        nowTitle.Key = menu.NowKey;
        nowWords.Value = menu.Now;
        now.Active = Items.Count > 0 && !Sequence.MatchTutorial.IsOpening;
    }

    public void RideTide(bool on)
    {
        menu?.Ride(on);
        Items.ForEach(item => item.Refresh());
    }

    public void Clear()
    {
        Items.ForEach(item => item.Object.Destroy());
        Items.Clear();
        now.Active = false;
    }
}
