using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Network;

/// What the player has wished for.
public class AssortmentMyOrderTask() : ApiTask<AssortmentOrderCharacter>(Get, "/assortment_orders/my_order")
{
    protected override void UpdateModel() => Player.AssortmentMyOrder.Set(Answer);
}

/// What a sister school has wished for.
public class AssortmentOrderFriendshipDetailTask(int friendId)
    : ApiTask<FriendshipOrderGachaDetail>(Get, $"/assortment_orders/friendship_order_detail/{friendId}")
{
    public FriendshipOrderGachaDetail? Results => Answer;
}

/// Keeps the player's wishes, in their order.
public class AssortmentOrderRegistrationTask(IEnumerable<AssortmentOrderRegistrationTask.Wish> order)
    : ApiTask<AssortmentOrderCharacter>(Post, "/assortment_orders/update_my_order")
{
    public sealed class Wish
    {
        public int characterId;
        public ulong userCharacterId;
        public int level;
        public int orderNum; // from 0
    }

    protected override void PrepareRequest() => AddRequestBody("order", order);

    protected override void UpdateModel() => Player.AssortmentMyOrder.Set(Answer);
}

/// Draws a card that a sister school has wished for.
public class AssortmentOrdersLotteryTask(int friendId) : ApiTask<AssortmentOrdersLottery>(Post, $"/assortment_orders/lottery/{friendId}")
{
    public Character? ResultCharacter => Answer?.character;
    public List<ScoutFreebie> Freebies => Answer?.freebies ?? [];

    protected override void UpdateModel()
    {
        if (ResultCharacter is not { } character) return;
        Player.Character.Characters.Add(character);
        PlayerCharacter.newCharacter.Add(character);
    }
}

/// The cards to be had for scout points.
public class GachaPointConversionsListTask(uint pointId) : ApiTask<GachaPointConversions>(Get, $"/gacha/points/{pointId}/conversions")
{
    public GachaPointConversions? Conversions => Answer;
}

/// Takes a card for scout points.
public class GachaPointConversionsTask(uint pointId, uint conversionItemId, int conversionAmount)
    : ApiTask<PointExchange>(Put, $"/gacha/points/{pointId}/conversions/{conversionItemId}")
{
    public PointExchange? ResponseData => Answer;
    public List<Character> ConvertedCharacters => Answer?.characters ?? [];

    protected override void PrepareRequest() => AddRequestBody("amount", conversionAmount);

    protected override void UpdateModel()
    {
        Player.Character.Characters.AddRange(ConvertedCharacters);
        PlayerCharacter.newCharacter.Add(ConvertedCharacters);
        if (Answer?.conversion is { } conversion) Player.Gacha.UpdateAndNotify(conversion);
    }
}

/// Turns the scout points that are left into memory pieces.
public class GachaPointRemainderConversionTask(uint pointId)
    : ApiTask<RemainderExchange>(Post, $"/gacha/points/{pointId}/remainder_conversions")
{
    protected override void UpdateModel()
    {
        if (Answer?.memoryPiece is not { } piece) return;
        if (Player.Gacha.Data is { } held) held.memoryPiece = piece;
        Player.Item.AddOrUpdateItem(piece.ToItem());
    }
}

/// Who may come, and how likely.
public class GachasLineupTask(int gachaId) : ApiTask<GachaLineup>(Get, $"/gachas/{gachaId}/lineup")
{
    public GachaLineup? GachaLineup => Answer;
}

/// Where the player can scout.
public class GachasTask() : ApiTask<PlayerGacha>(Get, "/gachas")
{
    protected override void UpdateModel() => Player.Gacha.Set(Answer);
}

/// Scouts. A draw is never sent again by itself.
/// <param name="characterId">The card that the player has chosen, where a ticket lets her choose.</param>
public class GachasVariationsTask(int gachaId, GachaVariation variation, int characterId = 0)
    : ApiTask<ScoutAnswer>(Post, $"/gachas/{gachaId}/variations")
{
    protected override bool RetryEnabledDefault => false;

    public List<Character> Characters => Answer?.characters ?? [];
    public List<CharacterMaterial> Materials { get; private set; } = [];
    public List<ScoutFreebie> Freebies => Answer?.freebies ?? [];
    public GachaConversion? Conversion => Answer?.conversion;

    /// As it is after the draw.
    public GachaVariation? Variation => Answer?.variation;

    protected override void PrepareRequest()
    {
        AddRequestBody("id", variation.id);
        if (variation.type == GachaVariation.GachaVariationType.SelectableTicket) AddRequestBody("characterId", characterId);
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } drawn) return;
        Materials = drawn.materials.ConvertAll(material => material.ToCharacterMaterial());
        Player.Character.Characters.AddRange(drawn.characters);
        PlayerCharacter.newCharacter.Add(drawn.characters);
        foreach (var material in Materials) Player.MaterialCharacter.Add(material.characterId, 1);
        if (Player.User.Data is { } held && drawn.user != null) held.user = drawn.user;
        if (variation.resourceType == GachaVariation.ResourceType.GachaTicket) ReplaceTickets(drawn.items ?? []);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteGacha);
        if (variation.id == MarketingDefine.Constant.StartDashGachaVariationId) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteStartDashGacha);
    }

    // The answer lists the tickets that are left, whatever their expiry.
    void ReplaceTickets(List<Item> left)
    {
        if (Player.Item.Data is not { } inventory) return;
        int removed = inventory.RemoveAllByItemId(ItemType.GachaTicket, variation.resourceId);
        Log.Info($"{removed} of the items {variation.resourceId} are gone");
        foreach (var item in left) inventory.AddItem(item);
    }
}

/// The cards that a scout is about.
public class ScoutAttentionCharactersTask(int gachaId) : ApiTask<Attention>(Get, $"/gachas/{gachaId}/attention")
{
    public Attention? Response => Answer;
}

/// What all sister schools have wished for.
public class SisterSchoolOrderTask() : ApiTask<AssortmentSisterSchoolOrder>(Get, "/assortment_orders/friendship_order")
{
    public AssortmentSisterSchoolOrder? Result => Answer;
}
