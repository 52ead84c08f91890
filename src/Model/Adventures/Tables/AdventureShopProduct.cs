/*
 * Offers a tool for shop points once a delay from the start of the journey has passed.
 */
namespace Quorvin.Model.Master;

/// A tool in the shop for journeys.
[MasterTable("adventure_shop_products")]
public class AdventureShopProduct : MasterRecord
{
    public int adventureId;
    public int unavailableSeconds; // from the start of the journey
    public int requireShopPoint;
    public int itemAdventureSupportId;

    /// <summary>
    /// Call this only during a current adventure; the null check is suppressed here.
    /// </summary>
    public DateTime AvailableTime => TimeUtil.FromUnixTime(AvailableAt(Player.Adventure.Current!));

    /// <summary>
    /// Unix seconds: a start at 1000 with a delay of 3600 gives 4600.
    /// </summary>
    public long AvailableAt(Model.Adventure held) => (long)held.startAt + unavailableSeconds;
}

public class MasterAdventureShopProductController : Table<AdventureShopProduct>
{
    RowIndex<int, AdventureShopProduct> Adventures => field ??= new(this, row => row.adventureId);

    public IReadOnlyList<AdventureShopProduct> GetAdventureShopProductsByAdventureId(int adventureId) => Adventures.All(adventureId);
}
