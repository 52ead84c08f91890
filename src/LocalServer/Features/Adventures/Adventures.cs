/*
 * Answers the requests that show the journey period and its results, sell tools for shop points
 * and pay the reward for a full album of endings. Current works out the period from the save, and
 * Opened builds on it to refuse schools below the rank limit; Detail, Buy and Complete start with
 * Opened. Lasting progress is in c.Save.Adventures, while c.Save.Journey is the running journey,
 * or null. The two read requests also write: Current can store the start day, and Detail can
 * change the town level or the company.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The current journey period, the results of all journeys, and the shop with tools.
sealed class Adventures : Feature
{
    /// <summary>
    /// The one adventure id that is accepted here. Detail and Journeys.Begin refuse other numbers,
    /// and the maps are looked up with it.
    /// </summary>
    public const int Held = 1;

    const int Days = 28, RanksAhead = 4;

    public Adventures()
    {
        Get("/adventures", c => new PlayerAdventure { adventure = Current(c) });
        Get("/adventures/{0}", Detail);
        Post("/adventures/shop_products/{0}/create", c => Buy(c, Master.AdventureShopProduct.Get(c.Number(0)) ?? throw new Refusal(Reason.NotPossible)));
        Post("/adventures/rewards/ending_complete", Complete);
    }

    /// The journeys continue in periods of four weeks. A school that is close to unlocking them is already informed.
    public static Model.Adventure? Current(Call c)
    {
        var (state, rank, opens) = (c.Save.Adventures, c.Save.User.youthRank, c.Constants.adventure.youthRankLimit);
        // With a limit of 10, a school of rank 6 gets a period to look at, and one of rank 5 gets
        // null.
        if (rank < opens - RanksAhead) return null;
        // The clock may have been set back in the meantime.
        if (rank >= opens && (state.startAt == 0 || state.startAt > c.Now)) state.startAt = c.StartOf(c.Today);
        // A school below the limit has no stored start, so its period is shown as beginning today
        // and moves along until the rank is reached.
        int first = state.startAt == 0 ? c.Today : c.DayOf(state.startAt);
        // The start stays at the first day and the end moves on in steps of 28 days. If the first
        // day is 100 and today is 130, 30 / 28 gives 1, so the end is day 100 + 2 * 28 = 156.
        return new()
        {
            adventureId = Held,
            startAt = (ulong)c.StartOf(first),
            endAt = (ulong)c.StartOf(first + (Math.Max(0, c.Today - first) / Days + 1) * Days),
            isPlaying = c.Save.Journey != null,
        };
    }

    /// Refuses the request of a school that hasn't unlocked journeys.
    public static Model.Adventure Opened(Call c) =>
        Current(c) is { } held && c.Save.User.youthRank >= c.Constants.adventure.youthRankLimit ? held : throw new Refusal(Reason.Ended);

    static AdventureDetail Detail(Call c)
    {
        Opened(c);
        Refusal.Unless(c.Number(0) == Held, Reason.NotPossible);
        var (state, journey) = (c.Save.Adventures, c.Save.Journey);
        // The town level is renewed between journeys and left alone during one, so the helpers
        // don't change level on the way.
        if (journey == null) state.townLevel = Townspeople.LevelFor(c);
        else Company.LeaveOutMissing(c, journey);
        var treasures = c.Content.Table<JourneySquare>().Where(square => square.category == $"{AdventureSquareCategory.Reward}").ToList();
        int souvenirs = treasures.Sum(square => SouvenirsOn(square).Count());
        // Both rates are whole percentages, rounded down. A reward square without souvenirs is
        // listed as played, because All is true for an empty sequence.
        return new()
        {
            rewardAchievementRate = 100 * state.souvenirs.Count / souvenirs,
            endingAchievementRate = 100 * state.endings.Count / Master.AdventureEnding.Count(),
            playedAdventureSquareIds = [.. treasures.Where(square => SouvenirsOn(square).All(state.souvenirs.Contains)).Select(square => square.id)],
            state = journey == null ? AdventureDetail.SetUp : journey.IsUnderWay ? AdventureDetail.InPlay : AdventureDetail.FirstScout,
            currentAdventureSquareId = journey?.square ?? 0,
            firstScouts = [.. journey?.firstScouts ?? []],
            squares = journey?.squares ?? [],
            orderCharacters = journey?.company ?? [],
            defaultOrderCharacters = Townspeople.Of(c),
            resource = journey?.resource ?? new(),
            shopPoint = state.shopPoint,
            endingCompleteRewardReceivedAt = state.completedAt,
        };
    }

    static IEnumerable<int> SouvenirsOn(JourneySquare square) => square.Contents.Select(Journeys.SouvenirOf).Where(souvenir => souvenir != 0);

    static AdventurePurchase Buy(Call c, AdventureShopProduct product)
    {
        var (held, state, amount) = (Opened(c), c.Save.Adventures, c.Number("amount"));
        Refusal.Unless(amount is > 0 and <= 99 && product.AvailableAt(held) <= c.Now, Reason.NotPossible);
        // The price of the whole amount is checked before anything is deducted, so the balance
        // can't become negative.
        Refusal.Unless(state.shopPoint >= product.requireShopPoint * amount, Reason.NoItems);
        state.shopPoint -= product.requireShopPoint * amount;
        Rewards.Give(c, AdventureItemInfo.ToolType, product.itemAdventureSupportId, amount);
        return new() { item = Prices.Left(c, ItemType.AdventureSupport, product.itemAdventureSupportId) };
    }

    /// Gives the rewards for discovering all endings that are still available.
    static AdventureCompletion Complete(Call c)
    {
        var (held, state) = (Opened(c), c.Save.Adventures);
        // A completion time other than 0 means that the reward was already claimed. The ending ids
        // are compared with the whole table, so an ending added later must be reached too before a
        // first claim.
        Refusal.Unless(state.completedAt == 0 && Master.AdventureEnding.All(ending => state.endings.ContainsKey(ending.id)), Reason.NotPossible);
        state.completedAt = c.Now;
        // Rows that have expired for this period are skipped, but the claim is used up even if
        // none is left.
        foreach (var row in Master.AdventureEndingCompleteReward.Where(row => row.adventureId == held.adventureId && c.Now < row.ExpireAtOf(held)))
            foreach (var thing in Master.AdventureRewardSet.GetRewards(row.adventureRewardSetGroupId))
                Rewards.Give(c, thing.resourceType, thing.resourceId, thing.amount);
        return new() { endingCompleteRewardReceivedAt = state.completedAt };
    }
}
