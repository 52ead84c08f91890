namespace Quorvin.Match.Game.NeoUi;

/// The cards of a menu side by side. Over them stands what their chances are about, and how likely that is without an order.
public sealed class OrderRow : Component
{
    [Layout] readonly SceneObject cards = null!, order = null!, orderWithArt = null!, stake = null!;
    [Layout] readonly Text stakeWords = null!;
    [Layout] readonly AimLine unaided = null!;

    // Where each order lay when it was first there, so that the hand finds it.
    readonly Dictionary<int, int> places = [];

    OrderMenu? menu;

    public SceneObject Cards => cards;

    public List<TacticsItem> Items { get; } = [];

    public void Show(OrderMenu menu)
    {
        Clear();
        this.menu = menu;
        foreach (var offer in Arrange(menu.Offers))
        {
            var item = (offer.Order.HasArt ? orderWithArt : order).Copy<TacticsItem>(cards);
            item.Object.Name = $"tactic{offer.Order.MasterTactic!.groupId}";
            item.Set(offer);
            Items.Add(item);
        }
        stake.Active = Items.Count > 0;
        stakeWords.Value = menu.Now.Aim.ChanceName;
        unaided.Set(menu.Now);
    }

    OrderOffer[] Arrange(OrderOffer[] offers)
    {
        var row = new OrderOffer?[offers.Length];
        List<OrderOffer> others = [];
        foreach (var offer in offers)
        {
            int place = places.GetValueOrDefault(offer.Order.MasterTactic!.groupId, row.Length);
            if (place < row.Length && row[place] == null) row[place] = offer;
            else others.Add(offer);
        }
        foreach (var offer in others) row[Array.IndexOf(row, null)] = offer;
        for (int i = 0; i < row.Length; i++) places.TryAdd(row[i]!.Order.MasterTactic!.groupId, i);
        return row!;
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
        stake.Active = false;
    }
}
