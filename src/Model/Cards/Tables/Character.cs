/*
 * Describes the table row of a card and derives its rarity, element, position, use as a material
 * and relatives from it. The raw numbers become enums through the lists and codes in
 * SharedConstants, and related rows are looked up by id in Manager.Master, so these members need
 * both to be available. MasterCharacterController holds the rows and indexes them by group and by
 * profile; Group and the static lookups go through it. CreateCharacter leads from the row to the
 * model, building a Model.Character with its level, experience, inborn skills and default breaking
 * balls.
 */
namespace Quorvin.Model.Master;

/// A card: one girl with one rarity. Awakening leads from one card of a group to the next.
[MasterTable("characters")]
public class Character : MasterRecord
{
    /// <summary>
    /// The base of SpecialPracticeCardId, which adds ten for each element and one for each rarity:
    /// element 2 and rarity 3 give 600 + 30 + 3 = 633.
    /// </summary>
    const int FirstSpecialPracticeCard = 600;

    public int groupId;
    public int imageId;
    public int backgroundImageId;
    public int soundId;
    public int battingHand;
    public int throwingHand;
    public int potentialId;
    public int fielderStatusId;
    public int fielderSuitabilityId;
    public int pitcherStatusId; // 0 for a card that doesn't pitch
    public int pitcherSuitabilityId;
    public int characterProfileId;
    /// <summary>
    /// An index into the list of rarities in SharedConstants, not a RarityEnum. Rarity does the
    /// conversion.
    /// </summary>
    public int rarity;
    public int levelInit;
    public int growthType;
    public int element;
    public int baseCombineExp;
    public string asKnownAs = "";
    public int firstTimeEncounterEpisodeId;
    public int awakeningEpisodeId;
    public int combineStuffCharacter;
    public bool sellStuffCharacter;
    public bool canBeMypageCharacter;
    public int sellPriceClubBudget;
    public int sellPricePocketMoney;
    public int thumbnailPrimaryPosition;

    public RarityEnum Rarity => IntToRarity(rarity);

    /// The lowest rarity of her group.
    public RarityEnum BaseRarity => (Group.MinBy(card => card.rarity) ?? this).Rarity;

    public Enum.Element Element => IntToElement(element);

    /// Null for girls, and for cards that are only for sale.
    public SupplyKind SupplyKind => (SupplyKind)combineStuffCharacter;

    /// Her card in special practices, by element and rarity.
    public int SpecialPracticeCardId => FirstSpecialPracticeCard + (element + 1) * 10 + rarity;

    public CharacterPotential? CharacterPotentialMaster => Manager.Master.CharacterPotential.Get(potentialId);
    public CharacterFielderStatus? CharacterFielderStatusMaster => Manager.Master.CharacterFielderStatus.Get(fielderStatusId);
    public CharacterPitcherStatus? CharacterPitcherStatusMaster => Manager.Master.CharacterPitcherStatus.Get(pitcherStatusId);
    public CharacterExcess? CharacterExcess => Manager.Master.CharacterExcess.GetByGroupId(groupId);

    /// <summary>
    /// Null at the top: UR + 1 is 5, which no card's Rarity can be. Also null when the group has no
    /// card of the next rarity.
    /// </summary>
    public Character? NextRarity => GetSameGroupAt(Rarity + 1);
    /// <summary>
    /// Also true for the UR card itself, as the group is searched as a whole.
    /// </summary>
    public bool CanBeUR => GetSameGroupAt(RarityEnum.UR) != null;
    public bool CanAwaken => Manager.Master.Awakening.GetRemainingAwakeningNum(id) > 0;

    public Character? TargetCharacterForDedicatedCrystalBearMaxByGroupId => GetTargetCharacterForDedicatedCrystalBearMaxByGroupId(groupId);
    /// <summary>
    /// Both conditions are needed: the kind alone doesn't tell whether the material is tied to a
    /// girl's profile.
    /// </summary>
    public bool IsProfileIdCrystalBearMax => SupplyKind == SupplyKind.Limits && TargetProfileIdForProfileIdBearMax != null;

    /// The girl for whose cards this material is meant.
    public int? TargetProfileIdForProfileIdBearMax => Manager.Master.CharacterProfileCrystalBearMaxMap.GetByCharacterId(id)?.characterProfileId;

    /// All pitching roles count as one position.
    public Position.Index MainPosition =>
        Position.IsPositionRelatePitcher((Position.Index)thumbnailPrimaryPosition) ? Position.Index.Pitcher : (Position.Index)thumbnailPrimaryPosition;

    /// The mark on her card: a pitcher who isn't a good starter shows her best role.
    public Position.Index MarkedPosition => IsPitcher() && new PitcherSuitability(pitcherSuitabilityId).starter < (int)PositionSuitabilityEnum.DoubleCircle
        ? (Position.Index)thumbnailPrimaryPosition : MainPosition;

    /// <summary>
    /// The group includes this card, so code that looks for the others has to compare ids.
    /// </summary>
    IReadOnlyList<Character> Group => Manager.Master.Character.GetByGroupId(groupId);

    /// <summary>
    /// The number picks a code from the list, and the code picks the enum. If the entry at 2 is
    /// "sr", then 2 gives SR. A number outside the list gives N.
    /// </summary>
    static RarityEnum IntToRarity(int value) =>
        SharedConstants.I.character.rarities is var rarities && value >= 0 && value < rarities.Count ? StringToRarity(rarities[value]) : RarityEnum.N;

    /// <summary>
    /// The codes are matched exactly, in lower case. Anything else, such as "SR", counts as N.
    /// </summary>
    public static RarityEnum StringToRarity(string value) => value switch
    {
        "r" => RarityEnum.R,
        "sr" => RarityEnum.SR,
        "ssr" => RarityEnum.SSR,
        "ur" => RarityEnum.UR,
        _ => RarityEnum.N,
    };

    /// <summary>
    /// The codes come from SharedConstants at run time, hence the comparisons instead of a switch.
    /// A number that matches none of them gives None.
    /// </summary>
    public static Enum.Element IntToElement(int element)
    {
        var codes = SharedConstants.I.element;
        return element == codes.element1 ? Enum.Element.Flower
            : element == codes.element2 ? Enum.Element.Butterfly
            : element == codes.element3 ? Enum.Element.Wind
            : element == codes.element4 ? Enum.Element.Moon
            : Enum.Element.None;
    }

    /// Empty for an invalid position.
    public static string ThumbnailPrimaryPositionName(int position) =>
        position is >= (int)Position.Index.Pitcher and <= (int)Position.Index.Closer ? Position.GetPositionName((Position.Index)position) : "";

    /// <summary>
    /// Takes the first row of the profile, whatever its rarity, so it suits only what all cards of
    /// a girl share. Null when the profile has no cards.
    /// </summary>
    public static Character? GetOneCharacterByProfileId(int profileId) => Manager.Master.Character.GetByProfileId(profileId).FirstOrDefault();

    public static Character? GetTargetCharacterForDedicatedCrystalBearMaxByGroupId(int groupId) =>
        Manager.Master.Character.GetByGroupId(groupId).FirstOrDefault();

    public CharacterProfile? GetCharacterProfile() => Manager.Master.CharacterProfile.Get(characterProfileId);

    /// <summary>
    /// The id 0 marks a card without a pitcher status, so this needs no lookup in another table.
    /// </summary>
    public bool IsPitcher() => pitcherStatusId != 0;

    /// Only considers the card: a link may add fielding positions to a pitcher.
    public bool IsFielder() => !IsPitcher() || Rarity == RarityEnum.UR || new FielderSuitability(fielderSuitabilityId) != FielderSuitability.Zero;

    public bool IsCombine() => SupplyKind != SupplyKind.None;

    /// <summary>
    /// Wider than IsCombine: it also covers cards that are only there to be sold.
    /// </summary>
    public bool IsMaterial() => IsCombine() || sellStuffCharacter;

    public bool IsSameGroup(Character other) => groupId == other.groupId;

    /// A limit break material for the group of a single card.
    public bool IsDedicatedCrystalBearMax() => SupplyKind == SupplyKind.Limits && Group.Any(card => card.id != id);

    /// <summary>
    /// Compares the converted rarity, so cards with an invalid number are found under N.
    /// </summary>
    public Character? GetSameGroupAt(RarityEnum rarityEnum) => Group.FirstOrDefault(card => card.Rarity == rarityEnum);

    /// <summary>
    /// The SSR card of the group, or null if it has none. It doesn't check that this card is a UR
    /// itself.
    /// </summary>
    public Character? GetUrOrigin() => GetSameGroupAt(RarityEnum.SSR);

    /// <summary>
    /// Compares the raw numbers, not the enum. The result may be this card, and is null only for an
    /// empty group.
    /// </summary>
    public Character? GetMaxRarityMaster() => Group.MaxBy(card => card.rarity);

    public int GetMaxLevel(bool isHallOfFame) => SharedConstants.I.character.GetMaxLevel(Rarity, isHallOfFame);

    /// Creates a card without an owner.
    public Model.Character CreateCharacter(int level)
    {
        // Levels below 1 are raised before anything uses them, so that the level and the
        // experience looked up for it agree. There is no upper limit here: a caller who needs one
        // has to apply GetMaxLevel first.
        level = Math.Max(level, 1);
        var character = new Model.Character
        {
            level = level,
            condition = (int)Enum.Condition.Normal,
            characterId = id,
            exp = Manager.Master.GrowthType.GetTotalExpLevelAt(growthType, level),
            skinCharacterId = id,
            excesses = new(),
        };
        character.SkillInitInborn();
        character.breakingBalls = GetBreakingDefaultBalls();
        return character;
    }

    /// <summary>
    /// Converts the rows into a new list at each call, so cards created from the same row don't
    /// share one.
    /// </summary>
    public List<Model.BreakingBall> GetBreakingDefaultBalls() =>
        [.. Manager.Master.CharacterDefaultBreakingBall.GetByCharacterId(id).Select(ball => ball.ToModel())];
}

public class MasterCharacterController : Table<Character>
{
    /// <summary>
    /// Each index is built at its first use and then kept, so that lookups by group or profile
    /// don't have to search the whole table.
    /// </summary>
    RowIndex<int, Character> Groups => field ??= new(this, card => card.groupId);
    RowIndex<int, Character> Profiles => field ??= new(this, card => card.characterProfileId);

    public IReadOnlyList<Character> GetByGroupId(int groupId) => Groups.All(groupId);

    public IReadOnlyList<Character> GetByProfileId(int profileId) => Profiles.All(profileId);

    /// Creates a card, or returns null when there is no such row.
    public Model.Character? CreateCharacterByCharacterId(int characterId, int level) =>
        Get(characterId)?.CreateCharacter(level);

    /// <summary>
    /// Takes the first card in the order of the group whose rarity is lower: for an SR card in a
    /// group of R and SR, that is the R card. Null for an unknown id, and for a card with nothing
    /// below it.
    /// </summary>
    public Character? GetCharacterBeforeAwake(int characterId) => Get(characterId) is { } awaked
        ? GetByGroupId(awaked.groupId).FirstOrDefault(card => card.id != awaked.id && card.Rarity < awaked.Rarity)
        : null;
}
