/*
 * Splits the type text of a reward or price into a category and a number, and builds on that to
 * find its table row, its title, the amount the player owns and whether that covers a price. The
 * number has a meaning only together with the category, since the categories use different
 * enumerations. Rows and titles come from the tables in Manager.Master, owned amounts from the
 * player's data. The star checks are the exception: they leave the decision to
 * Master.PointResource instead of Parse.
 */
namespace Quorvin.Model;

/// Rewards and prices are identified by a category and a type: "Item::Medal", "PointResource::Star", "Character".
public static class GiftableTypeHelper
{
    const string Separator = "::";

    /// The type is a member of the category's enumeration. Names that this version doesn't know are "unknown".
    public static void Parse(string typeString, out GiftableType type, out int specific)
    {
        // "Item::Medal" gives two parts, so kind is "Medal". "Character" gives one part and leaves
        // kind empty, and so does a text with more than one separator.
        var parts = typeString.Split(Separator);
        string kind = parts.Length == 2 ? parts[1] : "";
        type = EnumNames.Read(parts[0], GiftableType.Unknown);
        // Callers have to cast the number back to the enumeration that is chosen here.
        // MemorialPhoto shares ItemType with Item, so "MemorialPhoto::LootBox" gives the number of
        // ItemType.LootBox. Categories without an enumeration give 0, whatever follows the
        // separator.
        specific = type switch
        {
            GiftableType.Item or GiftableType.MemorialPhoto => (int)EnumNames.Read(kind, ItemType.Unknown),
            GiftableType.PointResource => (int)EnumNames.Read(kind, PointResourceType.Unknown),
            GiftableType.CharacterStory => (int)EnumNames.Read(kind, CharacterStoryType.Unknown),
            GiftableType.CharacterVoice => (int)EnumNames.Read(kind, CharacterVoiceType.Unknown),
            GiftableType.Adventure => (int)EnumNames.Read(kind, AdventureResourceType.Unknown),
            _ => 0,
        };
    }

    public static bool IsCharacter(string typeString) => TypeOf(typeString) == GiftableType.Character;
    public static bool IsMemorialPhoto(string typeString) => TypeOf(typeString) == GiftableType.MemorialPhoto;
    public static bool IsAdventure(string typeString) => TypeOf(typeString) == GiftableType.Adventure;

    /// Whether it can have an amount. A title can't.
    public static bool IsCounted(string typeString) => TypeOf(typeString) is GiftableType.Character or GiftableType.Item or GiftableType.PointResource;

    public static bool IsMoney(string typeString)
    {
        Parse(typeString, out var type, out int kind);
        // The category has to be tested along with the number, because an item type can have the
        // same number as ClubBudget or PocketMoney.
        return type == GiftableType.PointResource && (PointResourceType)kind is PointResourceType.ClubBudget or PointResourceType.PocketMoney;
    }

    /// "×3" or, for money, "12,000".
    public static string AmountOf(string typeString, long amount) => $"{(IsMoney(typeString) ? "" : "×")}{amount:N0}";

    static GiftableType TypeOf(string typeString)
    {
        Parse(typeString, out var type, out _);
        return type;
    }

    /// The table row with its description; an empty object for types without one. Null when the row is missing.
    public static object? GetMaster(string typeString, int id)
    {
        Parse(typeString, out var type, out int kind);
        // A bare object tells the caller that there is no table to look in, for example for
        // Adventure, while null reports a row that should exist. An Item doesn't give null,
        // because GetMasterItem replaces a missing row with an UnknownItem.
        return type switch
        {
            GiftableType.Character => Manager.Master.Character.Get(id),
            GiftableType.Item => Item.GetMasterItem((ItemType)kind, id),
            GiftableType.PointResource => Manager.Master.PointResource.GetInferredFromTypeOrId((PointResourceType)kind, id),
            GiftableType.Trophy => Manager.Master.Trophy.Get(id),
            GiftableType.Epithet => Manager.Master.Epithet.Get(id),
            GiftableType.TrustPoint => Manager.Master.TrustPoint.Get(id),
            GiftableType.StoryStage => Manager.Master.OrivelleStairsStoryStage.Get(id),
            GiftableType.CharacterStory when kind == (int)CharacterStoryType.ExtraStory => Manager.Master.CharacterStoryExtraStory.Get(id) ?? new object(),
            GiftableType.CharacterVoice when kind == (int)CharacterVoiceType.ExtraVoice => Manager.Master.CharacterVoiceExtraVoice.Get(id),
            GiftableType.MemorialPhoto => Manager.Master.MemorialPhotoLootBox.Get(id),
            GiftableType.Capacity => Manager.Master.Capacity.Get(id),
            _ => new object(),
        };
    }

    /// The name for the player; empty when it has none.
    public static string GetTitleOfMaster(string typeString, int id)
    {
        Parse(typeString, out var type, out int kind);
        // A missing row or a failed condition ends as null, which becomes the empty text at the
        // end. Items differ: a missing row gives the title of an UnknownItem. A material card
        // shows only asKnownAs, while other cards show it in brackets before the character's full
        // name.
        return type switch
        {
            GiftableType.Character when Manager.Master.Character.Get(id) is { } card =>
                card.IsMaterial() ? card.asKnownAs : $"【{card.asKnownAs}】{card.GetCharacterProfile()?.FullName}",
            GiftableType.Item => Item.GetMasterItem((ItemType)kind, id).title,
            GiftableType.PointResource => Manager.Master.PointResource.GetInferredFromTypeOrId((PointResourceType)kind, id)?.title,
            GiftableType.Trophy => Manager.Master.Trophy.Get(id)?.title,
            GiftableType.CharacterStory => Manager.Master.CharacterStoryExtraStory.Get(id)?.Episode?.title,
            GiftableType.CharacterVoice => Manager.Master.CharacterVoiceExtraVoice.Get(id)?.title,
            GiftableType.MemorialPhoto when kind == (int)ItemType.LootBox && Manager.Master.MemorialPhotoLootBox.Get(id) is { title: var title } =>
                Localize.I.Format("MemorialPhotoInBox", title),
            GiftableType.Capacity => Manager.Master.Capacity.Get(id)?.title,
            _ => null,
        } ?? "";
    }

    /// "Scouting Ticket ×3".
    public static string TitleWithAmount(string typeString, int id, long amount) =>
        Localize.I.Format("GiftItemTitle", GetTitleOfMaster(typeString, id), AmountOf(typeString, amount));

    /// Determined by the row, regardless of the type in the text.
    public static PointResourceType GetPointResourceType(string giftableType, int giftableId) =>
        Master.PointResource.GetPointResourceType(giftableType, giftableId);

    public static bool IsStar(string giftableType, int giftableId) => GetPointResourceType(giftableType, giftableId) == PointResourceType.Star;
    public static bool IsStarPiece(string giftableType, int giftableId) => GetPointResourceType(giftableType, giftableId) == PointResourceType.StarPiece;

    /// The player's amount.
    public static int GetAmount(string typeString, int typeId)
    {
        Parse(typeString, out var type, out int kind);
        switch (type)
        {
            case GiftableType.Character:
                // Cards that are entries of their own are counted one by one. Only if there are
                // none does the amount of the material with this id decide, and without such a
                // material the result is 0.
                int cards = Player.Character.Characters.Count(character => character.characterId == typeId);
                return cards > 0 ? cards : Player.MaterialCharacter.GetMaterialByCharacterId(typeId)?.amount ?? 0;
            case GiftableType.Item:
                return Player.Item.Items.Find(item => item.ItemType == (ItemType)kind && item.ItemId == typeId)?.Amount ?? 0;
            case GiftableType.PointResource:
                return PointResource.CurrentAmount((PointResourceType)kind);
            case GiftableType.Adventure:
                // Adventure resources aren't part of the amounts read here, and an answer of 0
                // would hide the mistake. Callers must sort them out beforehand, for example with
                // IsAdventure.
                throw new ArgumentOutOfRangeException(nameof(typeString), typeString, null);
        }
        // Reached by categories that have no amount here, such as Trophy or Epithet. They are
        // logged and count as 0.
        Log.ErrorOnce($"Nobody counts how many {typeString} there are");
        return 0;
    }

    /// Whether the player can pay this price. Only items and currencies can be prices.
    public static bool IsEnough(string typeString, int typeId, int amount)
    {
        Parse(typeString, out var type, out _);
        // The "or" belongs to the pattern, so the amount is compared for both categories. The
        // category is tested first, which also keeps GetAmount from throwing for an Adventure
        // type. Owning exactly the price is enough: 300 pays for 300, but 299 doesn't.
        return type is GiftableType.Item or GiftableType.PointResource && GetAmount(typeString, typeId) >= amount;
    }
}
