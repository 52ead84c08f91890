/*
 * Adds rewards to the save. Give parses the type string and sends the reward to the method or
 * collection for its kind; unknown types end in an exception. Cards, items and photos are passed
 * on together with Given, so that the answer can show them. Give itself doesn't ask HasRoom, so a
 * caller that must respect the roster limit has to ask first.
 */
namespace Quorvin.LocalServer;

/// The only code that adds rewards to a school.
static class Rewards
{
    /// <summary>
    /// Each reward gets its own collector here, so nothing is reported back to the caller.
    /// </summary>
    public static void Give(Call c, IEnumerable<MatchReward> rewards)
    {
        foreach (var reward in rewards) Give(c, reward.giftableType, reward.giftableId, reward.quantity);
    }

    /// <param name="given">Collects the rewards for the answer.</param>
    public static void Give(Call c, string giftableType, int id, int amount, Given? given = null)
    {
        given ??= new();
        GiftableTypeHelper.Parse(giftableType, out var type, out int kind);
        // Trophies, epithets, stories and voices are added by id alone; the amount plays no part
        // for them.
        switch (type)
        {
            case GiftableType.Character: GiveCards(c, id, amount, given); break;
            case GiftableType.Item: GiveItem(c, (ItemType)kind, id, amount, given); break;
            case GiftableType.PointResource: GivePoints(c, (PointResourceType)kind, amount); break;
            case GiftableType.Trophy: c.Save.Trophies.Add(id, c.Now); break;
            case GiftableType.Epithet: c.Save.Epithets.Add(id); break;
            // If the row is missing, the guard fails and the reward ends in the exception below.
            // The amount multiplies the row: 10 points and an amount of 3 give 30.
            case GiftableType.TrustPoint when Master.TrustPoint.Get(id) is { } row: Trust.Add(c, row.characterProfileId, row.point * amount); break;
            case GiftableType.CharacterStory: c.Save.ExtraStories.Add(id); break;
            case GiftableType.CharacterVoice: c.Save.ExtraVoices.Add(id); break;
            case GiftableType.MemorialPhoto: Photos.Give(c, id, amount, given); break;
            case GiftableType.Capacity when Master.Capacity.Get(id) is { } row: Widen(c, row, amount); break;
            default: throw new ArgumentException($"Nobody can get a '{giftableType}' {id}");
        }
    }

    /// Girls need room on the roster.
    public static bool HasRoom(Call c, string giftableType, int id, int amount) =>
        giftableType != $"{GiftableType.Character}" || Master.Character.Get(id)?.IsMaterial() == true
            || c.Save.Cards.Count + amount <= c.Save.User.characterCapacity;

    static void GiveCards(Call c, int characterId, int amount, Given given)
    {
        // Material cards are stacked and need no place on the roster. Other cards go to
        // Scouting.Welcome one by one, so an amount of 3 passes the same id three times.
        if (Master.Character.Get(characterId) is { } card && card.IsMaterial()) GiveMaterial(c.Save, characterId, amount, given);
        else given.Characters.AddRange(Scouting.Welcome(c, Enumerable.Repeat(characterId, amount), given));
    }

    static void GiveMaterial(Save save, int characterId, int amount, Given given)
    {
        var stacks = save.Materials.materials ??= [];
        var stack = stacks.Find(material => material.characterId == characterId);
        // The new id is computed before the stack is added: with ids 1 and 4 it is 5, and in an
        // empty list it is 1.
        if (stack == null) stacks.Add(stack = new() { id = stacks.Select(other => other.id).DefaultIfEmpty().Max() + 1, characterId = characterId });
        stack.amount += amount;
        given.Add(stack);
    }

    static void GiveItem(Call c, ItemType type, int id, int amount, Given given)
    {
        var items = c.Save.Items.items;
        // Only a stack without an end is extended. An expiring stack of the same item stays
        // separate, or the new items would expire with it.
        var stack = items.Find(item => item.ItemType == type && item.ItemId == id && item.ExpireAt == 0);
        if (stack == null) items.Add(stack = new() { ItemType = type, ItemId = id });
        stack.Amount += amount;
        given.Add(stack);
        if (type == ItemType.Medal) Missions.Count(c, MissionType.GetItem, amount, id);
    }

    static void Widen(Call c, Model.Master.Capacity room, int places)
    {
        var (user, most) = (c.Save.User, c.Constants.user);
        // Any type other than Warehouse widens the roster. Places beyond the maximum are lost.
        if (room.type == "Warehouse") user.warehouseCapacity = Math.Min(user.warehouseCapacity + places, most.warehouseCapacity.max);
        else user.characterCapacity = Math.Min(user.characterCapacity + places, most.characterCapacity.max);
    }

    static void GivePoints(Call c, PointResourceType type, int amount)
    {
        var user = c.Save.User;
        var stones = user.skillPoints ??= new();
        switch (type)
        {
            case PointResourceType.Star: user.freeStar += amount; break;
            case PointResourceType.PurchasedStar: user.purchasedStar += amount; break;
            case PointResourceType.StarPiece: user.starPiece += amount; break;
            // Money goes through GiveMoney because of its upper limit; the other kinds are added
            // without one.
            case PointResourceType.ClubBudget: GiveMoney(c, (ulong)amount, 0); break;
            case PointResourceType.PocketMoney: GiveMoney(c, 0, (ulong)amount); break;
            case PointResourceType.Yell: user.yell += amount; break;
            case PointResourceType.SoulStoneSmall: stones.small += amount; break;
            case PointResourceType.SoulStoneMedium: stones.medium += amount; break;
            case PointResourceType.SoulStoneLarge: stones.large += amount; break;
            case PointResourceType.PieceOfWisdom: user.pieceOfWisdom += amount; break;
            default: throw new ArgumentException($"Nobody can get '{type}'");
        }
    }

    /// Limited to the maximum.
    public static void GiveMoney(Call c, ulong clubBudget, ulong pocketMoney)
    {
        var (user, most) = (c.Save.User, c.Constants.user);
        // With 950 held and a maximum of 1000, a reward of 100 leaves 1000, and the rest is lost.
        user.clubBudget = Math.Min(user.clubBudget + clubBudget, (ulong)most.maxClubBudget);
        user.pocketMoney = Math.Min(user.pocketMoney + pocketMoney, (ulong)most.maxPocketMoney);
    }
}
