using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Keepsakes for teams that have become strong. Each waits for a day from when the team is.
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

    /// From when until when it holds, if it does at the given time.
    public static (long From, long Until)? At(Call c, int id, long time) =>
        c.Save.Shop.offers.TryGetValue(id, out long from) && from + Hours(c.Constants.individualSale.displayTerm) is var until && time >= from
            && time < until ? (from, until) : null;

    /// One holds, and the player has not taken it yet.
    public static bool IsWaiting(Call c) =>
        c.Save.Shop.offers.Keys.Any(id => At(c, id, c.Now) != null && Keepsakes.IsWaiting(c, Master.ShopIndividualSale.Get(id)?.shopGoogleplayProductId ?? 0));

    /// Those that are due and haven't been there yet, the highest last.
    public static List<ShopIndividualSale> Earn(Call c)
    {
        var offers = c.Save.Shop.offers;
        int strength = Orders.Of(c).teamGradeScore;
        var earned = Master.ShopIndividualSale.Where(sale => !offers.ContainsKey(sale.id) && sale.threshold <= strength).OrderBy(sale => sale.threshold).ToList();
        earned.ForEach(sale => offers[sale.id] = c.Now);
        return earned;
    }

    // The game names those that it thinks are due, but the server reckons the strength itself.
    static IndividualTimingSale Begin(Call c) => Earn(c) is not [.., var best] ? new() : new()
    {
        IsOnSale = true,
        Id = best.id,
        ImagePath = c.Content.Record<KeepsakeGoods>("keepsakes").keepsakes.Find(keepsake => keepsake.individualSale == best.id)!.iconImagePath,
    };

    static long Hours(int hours) => (long)TimeSpan.FromHours(hours).TotalSeconds;
}
