namespace Quorvin.LocalServer;

/// The one place where a school gets items, points and cards.
static class Rewards
{
    public static void Give(Call c, IEnumerable<MatchReward> rewards)
    {
        foreach (var reward in rewards) Give(c, reward.giftableType, reward.giftableId, reward.quantity);
    }

    public static void Give(Call c, string giftableType, int id, int amount)
    {
        GiftableTypeHelper.Parse(giftableType, out var type, out int kind);
        switch (type)
        {
            case GiftableType.Character: GiveCards(c, id, amount); break;
            case GiftableType.Item: GiveItem(c.Save, (ItemType)kind, id, amount); break;
            case GiftableType.PointResource: GivePoints(c, (PointResourceType)kind, amount); break;
            case GiftableType.Trophy: c.Save.Trophies.Add(id); break;
            case GiftableType.Epithet: c.Save.Epithets.Add(id); break;
            default: throw new ArgumentException($"Nobody can get a '{giftableType}'");
        }
    }

    static void GiveCards(Call c, int characterId, int amount)
    {
        if (Master.Character.Get(characterId) is { } card && card.IsMaterial()) GiveMaterial(c.Save, characterId, amount);
        else
            for (int i = 0; i < amount; i++) c.Save.Cards.Add(Newcomers.Make(characterId));
    }

    static void GiveMaterial(Save save, int characterId, int amount)
    {
        var stacks = save.Materials.materials ??= [];
        var stack = stacks.Find(material => material.characterId == characterId);
        if (stack == null) stacks.Add(stack = new() { id = stacks.Select(other => other.id).DefaultIfEmpty().Max() + 1, characterId = characterId });
        stack.amount += amount;
    }

    static void GiveItem(Save save, ItemType type, int id, int amount)
    {
        var stack = save.Items.items.Find(item => item.ItemType == type && item.ItemId == id && item.ExpireAt == 0);
        if (stack == null) save.Items.items.Add(stack = new() { ItemType = type, ItemId = id });
        stack.Amount += amount;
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

    /// As much as the school can hold.
    public static void GiveMoney(Call c, ulong clubBudget, ulong pocketMoney)
    {
        var (user, most) = (c.Save.User, c.Constants.user);
        user.clubBudget = Math.Min(user.clubBudget + clubBudget, (ulong)most.maxClubBudget);
        user.pocketMoney = Math.Min(user.pocketMoney + pocketMoney, (ulong)most.maxPocketMoney);
    }
}
