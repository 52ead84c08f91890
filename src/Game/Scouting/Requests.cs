using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Network;

/// Loads the player's dream nine.
public class AssortmentMyOrderTask() : ApiTask<AssortmentOrderCharacter>(Get, "/assortment_orders/my_order")
{
    protected override void UpdateModel() => Player.AssortmentMyOrder.Set(Answer);
}

/// Loads the dream nine of a sister school.
public class AssortmentOrderFriendshipDetailTask(int friendId)
    : ApiTask<FriendshipOrderGachaDetail>(Get, $"/assortment_orders/friendship_order_detail/{friendId}")
{
    public FriendshipOrderGachaDetail? Results => Answer;
}

/// Saves the player's dream nine in their order.
public class AssortmentOrderRegistrationTask(IEnumerable<AssortmentOrderRegistrationTask.Wish> order)
    : ApiTask<AssortmentOrderCharacter>(Post, "/assortment_orders/update_my_order")
{
    public sealed class Wish
    {
        public int characterId;
        public ulong userCharacterId;
        public int level;
        public int orderNum; // starts at 0
    }

    protected override void PrepareRequest() => AddRequestBody("order", order);

    protected override void UpdateModel() => Player.AssortmentMyOrder.Set(Answer);
}

/// Draws a card from the dream nine of a sister school.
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

/// Loads the cards that can be exchanged for scouting ties.
public class GachaPointConversionsListTask(uint pointId) : ApiTask<GachaPointConversions>(Get, $"/gacha/points/{pointId}/conversions")
{
    public GachaPointConversions? Conversions => Answer;
}

/// Exchanges scouting ties for a card.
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

/// Converts the remaining scouting ties.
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

/// Loads the cards of a scouting with their probabilities.
public class GachasLineupTask(int gachaId) : ApiTask<GachaLineup>(Get, $"/gachas/{gachaId}/lineup")
{
    public GachaLineup? GachaLineup => Answer;
}

/// Loads the current scoutings.
public class GachasTask() : ApiTask<PlayerGacha>(Get, "/gachas")
{
    protected override void UpdateModel() => Player.Gacha.Set(Answer);
}

/// Draws cards. The request is never repeated automatically.
/// <param name="characterId">The card that the player has chosen, for tickets that allow it.</param>
public class GachasVariationsTask(int gachaId, GachaVariation variation, int characterId = 0)
    : ApiTask<ScoutAnswer>(Post, $"/gachas/{gachaId}/variations")
{
    protected override bool RetryEnabledDefault => false;

    public List<Character> Characters => Answer?.characters ?? [];
    public List<CharacterMaterial> Materials { get; private set; } = [];
    public List<ScoutFreebie> Freebies => Answer?.freebies ?? [];
    public GachaConversion? Conversion => Answer?.conversion;

    /// The state after the draw.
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

    // The answer lists the remaining tickets, including expired ones.
    void ReplaceTickets(List<Item> left)
    {
        if (Player.Item.Data is not { } inventory) return;
        int removed = inventory.RemoveAllByItemId(ItemType.GachaTicket, variation.resourceId);
        Log.Info($"{removed} of the items {variation.resourceId} are gone");
        foreach (var item in left) inventory.AddItem(item);
    }
}

/// Loads the featured cards of a scouting.
public class ScoutAttentionCharactersTask(int gachaId) : ApiTask<Attention>(Get, $"/gachas/{gachaId}/attention")
{
    public Attention? Response => Answer;
}

/// Loads the dream nines of all sister schools.
public class SisterSchoolOrderTask() : ApiTask<AssortmentSisterSchoolOrder>(Get, "/assortment_orders/friendship_order")
{
    public AssortmentSisterSchoolOrder? Result => Answer;
}
