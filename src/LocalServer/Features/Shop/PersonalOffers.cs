namespace Quorvin.LocalServer;

/// Keepsakes for teams that have become stronger. Only one is offered at a time, for one day.
sealed class PersonalOffers : Feature
{
    public PersonalOffers()
    {
        Get("/individual_sales", c => new IndividualTimingSaleHeld
        {
            IndividualIds = [.. c.Save.Shop.offers.Keys.Where(id => At(c, id, c.Now) != null)],
            OutOfPeriodIds = [.. c.Save.Shop.offers.Keys.Where(id => At(c, id, c.Now) == null)],
        });
        Post("/individual_sales", Begin);
    }

    /// The period of the offer, if it is valid at this time.
    public static (long From, long Until)? At(Call c, int id, long time) =>
        c.Save.Shop.offers.TryGetValue(id, out long from) && from + Hours(c.Constants.individualSale.displayTerm) is var until && time >= from
            && time < until ? (from, until) : null;

    /// There is a valid offer that the player hasn't taken yet.
    public static bool IsWaiting(Call c) =>
        c.Save.Shop.offers.Keys.Any(id => At(c, id, c.Now) != null && Keepsakes.IsWaiting(c, Master.ShopIndividualSale.Get(id)?.shopGoogleplayProductId ?? 0));

    // The game suggests offers, but the server calculates the strength itself.
    public static IndividualTimingSale Begin(Call c)
    {
        var offers = c.Save.Shop.offers;
        int strength = Orders.Of(c).teamGradeScore;
        var next = Master.ShopIndividualSale.Where(sale => !offers.ContainsKey(sale.id) && sale.threshold <= strength).MinBy(sale => sale.threshold);
        if (next == null || offers.Values.Any(from => from <= c.Now && c.Now < from + Hours(c.Constants.individualSale.interval))) return new();
        offers[next.id] = c.Now;
        return new()
        {
            IsOnSale = true,
            Id = next.id,
            ImagePath = c.Content.Record<KeepsakeGoods>().keepsakes.Find(keepsake => keepsake.individualSale == next.id)!.iconImagePath,
        };
    }

    static long Hours(int hours) => (long)TimeSpan.FromHours(hours).TotalSeconds;
}
