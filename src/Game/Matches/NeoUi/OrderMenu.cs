namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// The orders that get a card before this at-bat. Each has its place through the match, so that the hand finds it; changes of players come last.
public sealed class OrderMenu
{
    /// So many cards lie side by side.
    public const int Row = 6;

    // Of those that help nothing here, where there is room.
    const int MostIdle = 1;

    readonly AtBatOutlook now = new();

    // For each aim.
    OrderOffer?[] best;

    public OrderMenu(IEnumerable<Tactics> orders)
    {
        var all = orders.OrderBy(order => order.Substitution).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now)).ToList();
        var idle = all.Where(offer => offer is { IsGain: false, Order.Substitution: false }).OrderByDescending(offer => offer.Brings?.Gain).ToList();
        Offers = [.. all.Except(idle.Skip(Math.Clamp(Row - all.Count + idle.Count, 0, MostIdle)))];
        best = FindBest();
    }

    public OrderOffer[] Offers { get; }

    /// Whether one of them could be given in its stronger form, and gains by it.
    public bool CanRideTide => Context.Sequence!.Data.CurrentTide[0].CanOperateTidalTactics()
        && Array.Exists(Offers, offer => offer is { Order.EnoughTidalCost: true, IsBetterWithTide: true });

    /// What suits the score, for who still learns to see it.
    public string Advice => Player.User.User is { loginDaysCount: 1 } && best[now.MainAim]?.Brings?.Aims[now.MainAim] is { } aim
        ? Localize.I.Get($"{aim.Key}Suits{(aim.IsFeared ? "InField" : "")}") : "";

    public void Ride(bool tide)
    {
        Array.ForEach(Offers, offer => offer.Ride(tide));
        best = FindBest();
    }

    /// Whether it helps an aim most of those that can be given. Of several it is the cheapest.
    /// <param name="aim">Its place among those of the moment.</param>
    public bool IsBest(OrderOffer offer, int aim) => best[aim] == offer;

    /// For any aim.
    public bool IsBest(OrderOffer offer) => best.Contains(offer);

    /// For the aim that suits the score.
    public bool IsBestNow(OrderOffer offer) => IsBest(offer, now.MainAim);

    OrderOffer?[] FindBest() => [.. Enumerable.Range(0, now.AimCount).Select(aim => Offers.Where(offer => offer.CanBeGiven && offer.Brings?.Aims[aim].Gain > 0)
        .MaxBy(offer => (offer.Brings!.Aims[aim].Gain, -offer.Order.Cost)))];
}
