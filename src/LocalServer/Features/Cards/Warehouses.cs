/*
 * Moves girls between roster and reserve, and sells more room for both. Both directions share
 * Move, which checks the list and the room; only the way into the reserve has further conditions
 * and clears the girl's other roles. Room in the reserve costs club budget, room on the roster
 * costs stars.
 */
namespace Quorvin.LocalServer;

/// The reserve: girls who belong to the school but aren't on the roster.
sealed class Warehouses : Feature
{
    public Warehouses()
    {
        Get("/characters/warehouses/count", c => new WarehousesCount { count = c.Save.Reserve.Count });
        Get("/characters/warehouses", c => c.Save.Reserve.ToJson());
        Put("/characters/warehouses/put_in", PutIn);
        Put("/characters/warehouses/put_out", PutOut);
        Put("/user/warehouse_capacity", c => new PlayerUser { user = Extend(c) });
        Put("/user/character_capacity", c => new PlayerUser { user = ExtendRoster(c) });
    }

    static void PutIn(Call c)
    {
        IClubLife life = new ClubLife(c.Save);
        foreach (ulong id in Move(c, c.Save.Cards, c.Save.Reserve, c.Save.User.warehouseCapacity))
        {
            // Move has already run for the whole list, so she is looked up in the reserve.
            var girl = c.Save.Reserve[id];
            Refusal.Unless(!life.IsAway(girl), Reason.CardAway);
            Refusal.Unless(life.MayRest(girl), Reason.CardInUse);
            Ties.Replace(c.Save, id);
            Bonds.Rest(c.Save, id);
            // Resting lowers a condition above normal, but never raises a lower one.
            girl.condition = Math.Min(girl.condition, c.Constants.condition.normal);
        }
    }

    static void PutOut(Call c) => Move(c, c.Save.Reserve, c.Save.Cards, c.Save.User.characterCapacity);

    static ulong[] Move(Call c, Cards from, Cards to, int capacity)
    {
        ulong[] ids = c.Ids("character_ids");
        Refusal.Unless(ids.Length > 0 && ids.Distinct().Count() == ids.Length, Reason.NotPossible);
        foreach (ulong id in ids) from.Move(id, to);
        // The count already includes the moved girls: with 48 of 50 places taken, two fit and
        // three are refused.
        Refusal.Unless(to.Count <= capacity, Reason.NoRoom);
        return ids;
    }

    static User Extend(Call c)
    {
        var (user, rules) = (Club.Settled(c), c.Constants.user.warehouseCapacity);
        Refusal.Unless(user.warehouseCapacity < rules.max, Reason.AtLimit);
        // The price depends on the capacity before the increase, so it must be paid first.
        Prices.PayBudget(user, rules.PriceFrom(user.warehouseCapacity));
        user.warehouseCapacity += rules.increasedByUpgraded;
        return user;
    }

    static User ExtendRoster(Call c)
    {
        var (user, rules) = (Club.Settled(c), c.Constants.user.characterCapacity);
        Refusal.Unless(user.characterCapacity < rules.max, Reason.AtLimit);
        Prices.PayStars(user, rules.starRequired);
        user.characterCapacity = rules.After(user.characterCapacity);
        return user;
    }
}
