/*
 * Holds the base data of a character, mostly as ids and plain numbers. Statuses, suitabilities and
 * personal details are kept in tables of their own and reached through ids such as fielderStatusId
 * and characterProfileId, so a change to one of those rows reaches whatever character points to
 * it.
 */
namespace Quorvin.Model.Master;

public class Character : MasterRecord
{
    public int groupId;
    public int imageId;
    public int backgroundImageId;
    public int soundId;
    public int battingHand;
    public int battingFormId;
    public int throwingHand;
    public int throwingFormId;
    public int potentialId;
    public int fielderStatusId;
    public int fielderSuitabilityId;
    public int pitcherStatusId;
    public int pitcherSuitabilityId;
    public int characterProfileId;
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
}

public class CharacterContainer : ArrayContainer<Character>;
