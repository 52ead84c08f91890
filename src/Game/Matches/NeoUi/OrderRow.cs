namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// The cards of a menu side by side. Over them stands what their chances are about.
public sealed class OrderRow : Component
{
    [Layout] readonly SceneObject cards = null!, letPlay = null!, order = null!, orderWithArt = null!, stake = null!;
    [Layout] readonly Text stakeWords = null!;

    OrderMenu? menu;

    public SceneObject Cards => cards;

    public List<TacticsItem> Items { get; } = [];

    /// The groups of the orders that lie there, without changes of players.
    public int[] Plays => [.. Items.Where(item => item.Model is { IsLeftToBench: false, Substitution: false }).Select(item => item.Model.MasterTactic!.groupId)];

    public void Show(OrderMenu menu)
    {
        Clear();
        this.menu = menu;
        foreach (var offer in menu.Offers.Prepend(menu.LetPlay).OfType<OrderOffer>())
        {
            var item = (offer.Order.IsLeftToBench ? letPlay : offer.Order.HasArt ? orderWithArt : order).Copy<TacticsItem>(cards);
            item.Object.Name = $"tactic{offer.Order.MasterTactic!.groupId}";
            item.Set(offer);
            Items.Add(item);
        }
        menu.Note();
        stake.Active = Items.Count > 0;
        stakeWords.Value = menu.Stake;
    }

    /// That one alone.
    public void Keep(Tactics? chosen) => Items.ForEach(item => item.Object.Active = item.Model == chosen);

    public void RideTide(bool on)
    {
        menu?.Ride(on);
        foreach (var item in Items) item.Refresh();
    }

    public void Clear()
    {
        foreach (var item in Items)
        {
            item.Object.Active = false;     // or this frame would show it beside the new ones
            item.Object.Destroy();
        }
        Items.Clear();
        stake.Active = false;
    }
}
