/*
 * Sends one draw and copies its outcome into the player's data. PrepareRequest builds the body
 * from the variation, and UpdateModel uses the same variation to decide whether tickets are
 * replaced and which events are tracked. Most results are read straight from the answer, but
 * Materials stays empty until UpdateModel has converted them.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Scouts. A draw is never sent again by itself.
/// <param name="characterId">The card that the player has chosen, where a ticket lets her choose.</param>
public class GachasVariationsTask(int gachaId, GachaVariation variation, int characterId = 0)
    : ApiTask<ScoutAnswer>(Post, $"/gachas/{gachaId}/variations")
{
    /// <summary>
    /// Sending the request again could count as another draw.
    /// </summary>
    protected override bool RetryEnabledDefault => false;

    public string Title => Answer?.title ?? "";
    public List<Character> Characters => Answer?.characters ?? [];
    public List<CharacterMaterial> Materials { get; private set; } = [];
    public List<ScoutFreebie> Freebies => Answer?.freebies ?? [];
    public GachaConversion? Conversion => Answer?.conversion;

    /// As it is after the draw.
    public GachaVariation? Variation => Answer?.variation;

    protected override void PrepareRequest()
    {
        AddRequestBody("id", variation.id);
        // Other types leave the field out, so the default 0 isn't sent as a choice.
        if (variation.type == GachaVariation.GachaVariationType.SelectableTicket) AddRequestBody("characterId", characterId);
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } drawn) return;
        Materials = drawn.materials.ConvertAll(material => material.ToCharacterMaterial());
        Player.Character.Characters.AddRange(drawn.characters);
        PlayerCharacter.newCharacter.Add(drawn.characters);
        // Each entry counts as one, so three entries with the same id add three.
        foreach (var material in Materials) Player.MaterialCharacter.Add(material.characterId, 1);
        if (Player.User.Data is { } held && drawn.user != null) held.user = drawn.user;
        // A missing list means that no tickets are left: the old ones are removed and none are
        // added.
        if (variation.resourceType == GachaVariation.ResourceType.GachaTicket) ReplaceTickets(drawn.items ?? []);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteGacha);
        if (variation.id == MarketingDefine.Constant.StartDashGachaVariationId) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteStartDashGacha);
    }

    // The answer lists the tickets that are left, whatever their expiry.
    void ReplaceTickets(List<Item> left)
    {
        if (Player.Item.Data is not { } inventory) return;
        // The old tickets must go first, or the remaining ones would be counted twice. With five
        // held and four in the answer, five are removed and four added.
        int removed = inventory.RemoveAllByItemId(ItemType.GachaTicket, variation.resourceId);
        Log.Info($"itemId={variation.resourceId} : {removed} items removed");
        foreach (var item in left) inventory.AddItem(item);
    }
}
