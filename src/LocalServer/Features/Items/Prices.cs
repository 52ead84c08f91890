/*
 * Takes payments from the save: item stacks, stamina, gems, money and skill stones. Each payment
 * first checks the whole price through Refusal.Unless and only then subtracts, so that nothing is
 * paid in part. PayThing picks the method for a price written as a reward type, with item stacks
 * as the fallback.
 */
namespace Quorvin.LocalServer;

/// Subtracts prices from a school's items.
static class Prices
{
    public static void Pay(Call c, ItemType type, int id, int amount, Reason missing = Reason.NoItems)
    {
        Refusal.Unless(Held(c, type, id) >= amount, missing);
        // Stacks that expire soonest go first and those without an end (0) last, because false
        // sorts before true. For a price of 5 with 3 expiring and 4 permanent items, 3 and then 2
        // are taken, and 2 permanent ones remain.
        foreach (var item in Usable(c, type, id).OrderBy(item => item.ExpireAt == 0).ThenBy(item => item.ExpireAt))
        {
            int taken = Math.Min(item.Amount, amount);
            item.Amount -= taken;
            amount -= taken;
        }
        // Empty stacks leave the save, which is why Left has to make up an empty one for the
        // answer.
        c.Save.Items.items.RemoveAll(item => item.Amount == 0);
    }

    static IEnumerable<Item> Usable(Call c, ItemType type, int id) =>
        c.Save.Items.items.Where(item => item.Is(type, id) && (item.ExpireAt == 0 || item.ExpireAt > c.Now));

    /// The available amount.
    public static int Held(Call c, ItemType type, int id) => Usable(c, type, id).Sum(item => item.Amount);

    public static void PayStamina(Call c, int amount)
    {
        var user = Club.Settled(c);
        Refusal.Unless(user.act >= amount, Reason.NoStamina);
        user.act -= amount;
        CountStamina(c, amount);
    }

    /// Counts spent stamina for missions and the contest, for all uses alike.
    public static void CountStamina(Call c, int amount)
    {
        Missions.Count(c, MissionType.ActSpend, amount);
        Contests.Count(c, Model.Master.TeamContestBattleType.Act, amount);
    }

    /// For the answer, because the game has to be informed about an empty stack, too.
    public static Item Left(Call c, ItemType type, int id) => c.Save.Items.items.Find(item => item.Is(type, id)) ?? new() { ItemType = type, ItemId = id };

    /// Free gems are used first.
    public static void PayStars(User user, int amount)
    {
        Refusal.Unless(user.Star >= amount, Reason.NoStars);
        // The part that has to come from bought gems. If that is 20 for a price of 50, free gems
        // fall by 30 and bought ones by 20.
        int bought = user.IncludedPurchasedStar(amount);
        (user.freeStar, user.purchasedStar) = (user.freeStar - amount + bought, user.purchasedStar - bought);
    }

    public static void PayBudget(User user, int amount, Reason missing = Reason.NoBudget)
    {
        // The budget is unsigned, so subtracting too much would wrap around to a huge number.
        Refusal.Unless(user.clubBudget >= (ulong)amount, missing);
        user.clubBudget -= (ulong)amount;
    }

    public static void PayPocketMoney(User user, int amount)
    {
        Refusal.Unless(user.pocketMoney >= (ulong)amount, Reason.NoItems);
        user.pocketMoney -= (ulong)amount;
    }

    public static void PayStones(User user, SkillPoints price)
    {
        Refusal.Unless(SkillPrice.IsRequiredPoints(user.skillPoints, price), Reason.NoStones);
        var stones = user.skillPoints!;
        (stones.small, stones.medium, stones.large) = (stones.small - price.small, stones.medium - price.medium, stones.large - price.large);
    }

    /// For prices in the same format as rewards.
    public static void PayThing(Call c, string giftableType, int id, int amount)
    {
        // A stone price names one size here, while PayStones can take all three at once.
        switch (GiftableTypeHelper.GetPointResourceType(giftableType, id))
        {
            case PointResourceType.SoulStoneSmall: PayStones(c.Save.User, new() { small = amount }); break;
            case PointResourceType.SoulStoneMedium: PayStones(c.Save.User, new() { medium = amount }); break;
            case PointResourceType.SoulStoneLarge: PayStones(c.Save.User, new() { large = amount }); break;
            case PointResourceType.Star: PayStars(c.Save.User, amount); break;
            case PointResourceType.ClubBudget: PayBudget(c.Save.User, amount); break;
            case PointResourceType.PocketMoney: PayPocketMoney(c.Save.User, amount); break;
            default: Pay(c, Item.GetItemType(giftableType), id, amount); break;
        }
    }
}
