/*
 * Holds the game's settings as a tree, with Constants at the root and a class for each subject
 * below it. Objects and lists are created at once, so a section without values reads as zeros,
 * blank texts and empty lists instead of null. Some classes also compute with their own values:
 * level caps by rarity, the next capacity and its price, and the weight of a compatibility tier.
 */
namespace Quorvin.Model.Constants;

/// <summary>
/// A zero can mean that a value was not filled in, and nothing here tells the two apart. A rank
/// limit of 0, for instance, lets everyone through in LeagueMatch.YouthRankIsEnough.
/// </summary>
public class Constants
{
    public ClientVersion clientVersion = new();
    public List<Error> errors = [];
    public Element element = new();
    public List<string> schoolSuffixes = [], englishSchoolSuffixes = []; // a school saves the index
    public Character character = new();
    public Success success = new();
    public User user = new();
    public Client client = new();
    public int startTimeOfDay; // the hour at which the game day begins
    public Condition condition = new();
    public Match match = new();
    public Ranking ranking = new();
    public Scarecrow scarecrow = new();
    public IapRails iapRails = new();
    public StatusType statusType = new();
    public AttributeType attributeType = new();
    public CharacterProfileNote characterProfileNote = new();
    public Practice practice = new();
    public int nonDisplayHelpCategory; // hidden in the menu
    public AssortmentOrder assortmentOrder = new();
    public IndividualSale individualSale = new();
    public Prerelease prerelease = new();
    public Quest quest = new();
    public Friend friend = new();
    public OrivelleStairs orivelleStairs = new();
    public Competition competition = new();
    public MemorialLink memorialLink = new();
    public Drill drill = new();
    public Buddy buddy = new();
    public Tutorial tutorial = new();
    public TeamContest teamContest = new();
    public PointConversion pointConversion = new();
    public Announcement announcement = new();
    public Vessik vessik = new();
    public LeagueMatch leagueMatch = new();
    public BuddyAchievement buddyAchievement = new();
    public Emblem emblem = new();
    public TrustNode trustNode = new();
    public Adventure adventure = new();
    public MemorialPhoto memorialPhoto = new();
    public PolicyNote policyNote = new();
}

public class Adventure
{
    public int youthRankLimit;
    public int bringSupportItemCount;
}

/// <summary>
/// IapRails keeps a list of these pairs, one price limit for each age cap.
/// </summary>
public class AgePricePair
{
    public int ageCap;
    public int limitPrice;
}

public class AgeRange
{
    public int minimum;
    public int maximum;
}

public class Announcement
{
    public HowToUpdate howToUpdate = new();

    public class HowToUpdate
    {
        public int android; // the id of an announcement
    }
}

public class AssortmentOrder
{
    public string lotteryProbability = "";
}

/// <summary>
/// The numbers come from data rather than from an enum, so all of them are 0 until the section is
/// filled.
/// </summary>
public class AttributeType
{
    public int rarity;
    public int throwingHand;
    public int battingHand;
    public int schoolGrade;
    public int schoolGradeAndClass;
    public int element;
    public int profileId;
}

public class Buddy
{
    public int levelMax;
}

public class BuddyAchievement
{
    public int teamSkillRankLimit;
    public int slot;
}

public class Character
{
    public int skillSlotBase; // for the lowest rarity
    public List<string> rarities = []; // "n" to "ur"; a card stores the index
    /// <summary>
    /// Applies only outside the hall of fame; GetMaxLevel takes the cap from hallOfFame otherwise.
    /// </summary>
    public IntParameterByRarity levelMax = new();
    public Combine combine = new();
    public int broughtDarumas; // a new SSR girl brings this many of her element
    public IntParameterByRarity redoExcessCost = new();
    public HallOfFame hallOfFame = new();

    /// <summary>
    /// The hall of fame has one cap for all rarities, so the rarity isn't even looked at there.
    /// Otherwise a rarity outside the five makes Of throw.
    /// </summary>
    public int GetMaxLevel(RarityEnum rarity, bool isHallOfFame) => isHallOfFame ? hallOfFame.levelMax : levelMax.Of(rarity);
}

public class CharacterCapacity
{
    /// <summary>
    /// After stops here: with a maximum of 500 and a step of 20, a capacity of 490 becomes 500 and
    /// not 510.
    /// </summary>
    public int max;
    public int initial;
    /// <summary>
    /// The size of one extension, which After adds before it applies the maximum.
    /// </summary>
    public int increasedByUpgraded;
    public int starRequired;

    /// If presents have added capacity, the last extension may be smaller than usual.
    public int After(int capacity) => Math.Min(capacity + increasedByUpgraded, max);
}

public class CharacterProfileNote
{
    public int youthRankLimit;
}

public class Client
{
    public int actRecoverTime; // seconds per point
}

public class ClientVersion
{
    public Android android = new();

    public class Android
    {
        public string redirectUrl = "";
    }
}

/// <summary>
/// Holds what a training costs and how its experience is raised. The bonuses are fractional
/// numbers, while the budget is counted in whole units.
/// </summary>
public class Combine
{
    public int clubBudgetPerLevel; // per material
    public double sameElementExpBonus;
    public double sameProfileExpBonus;
    public double sameGroupExpBonus;
    public List<List<double>> succeedExpBonuses = []; // for each quality of a training, its probability and its factor for the experience
    public Excess excess = new();
}

public class Competition
{
    public int youthRankLimit;
    public int lastPeriod;
}

public class Condition
{
    /// <summary>
    /// The maximum is declared before the minimum, so take care when filling these by position.
    /// </summary>
    public int levelMax;
    public int levelMin;
    public int normal;
    public int initial;
}

/// <summary>
/// Holds the settings for drills, with their duration and boost in nested classes.
/// </summary>
public class Drill
{
    public int youthRankLimit;
    public double buddyLevelBonusCoefficient;
    public DrillPeriod period = new();
    public int[] jointDrillSlotNumsByFieldLevel = [];
    public DrillBoost boost = new();

    public class DrillPeriod
    {
        public int drill;
        public int additional;

        /// <summary>
        /// Computed at each read, so it follows changes to either part: 3 and 2 give 5.
        /// </summary>
        public int complete => drill + additional;
    }

    public class DrillBoost
    {
        public int itemMedalId;
        public int coefficient;
        public int count;
    }
}

public class Element
{
    public int element1;
    public int element2;
    public int element3;
    public int element4;
}

public class Emblem
{
    public int teamSkillRankLimit;
    public int positionSlot;
}

/// <summary>
/// Links an error code and class to a status and a message. Constants.errors holds the list of
/// them.
/// </summary>
public class Error
{
    public int errorCode;
    public string status = "";
    public string errorClass = "";
    public string errorMessage = "";
}

/// <summary>
/// Holds two separate caps, so a value can still be below its own limit when the card's total is
/// used up.
/// </summary>
public class Excess
{
    public int limit; // per value
    public int totalLimit; // per card
    public List<int> generalGroupIds = []; // materials that work for every card
}

public class Friend
{
    public int maxCount;
    public int requestLimit;
}

/// <summary>
/// Holds the rules for cards in the hall of fame: their level cap, their growth per level and the
/// items that belong to it. Character.GetMaxLevel uses the cap in place of the one for the rarity.
/// </summary>
public class HallOfFame
{
    public int levelMax;
    public HallOfFameGrowthStatusPerLevel growthStatusPerLevel = new();
    public HallOfFameSkill skill = new();
    public int recommendationItemTrainingMaterialId; // the letter for the hall of fame
}

public class HallOfFameGrowthStatusPerLevel
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    /// <summary>
    /// A float, unlike the other values, so the speed can grow by less than 1 per level.
    /// </summary>
    public float ballSpeed;
    public int accuracy;
    public int stamina;
}

public class HallOfFameSkill
{
    public int replaceItemSkillBookId; // the item for changing a skill
}

/// <summary>
/// Holds the spending limits by age together with the age range.
/// </summary>
public class IapRails
{
    public List<AgePricePair> agePricePairs = [];
    public AgeRange ageRange = new();
}

public class IndividualSale
{
    public int displayTerm;
    public int interval;
}

/// <summary>
/// Holds one whole number for each rarity, used for level caps and for redo costs in Character.
/// </summary>
public class IntParameterByRarity
{
    public int n;
    public int r;
    public int sr;
    public int ssr;
    public int ur;

    /// <summary>
    /// Throws for an unknown rarity instead of returning 0, which could pass for a real cap or
    /// price. A new rarity needs both a field and a case here.
    /// </summary>
    public int Of(RarityEnum rarity) => rarity switch
    {
        RarityEnum.N => n,
        RarityEnum.R => r,
        RarityEnum.SR => sr,
        RarityEnum.SSR => ssr,
        RarityEnum.UR => ur,
        _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, null),
    };
}

/// <summary>
/// Wraps the league type numbers, so they are reached through LeagueMatch.level.leagueType.
/// </summary>
public class LeagueLevel
{
    public LeagueType leagueType = new();
}

public class LeagueMatch
{
    public LeagueLevel level = new();
    public int medalId;
    public int youthRankLimit;
    public VipTopMedal vipTopMedal = new();

    /// <summary>
    /// The pattern fails on a null anywhere along the path, so the answer is false while the
    /// player's data is missing. The limit itself is enough: with a limit of 10, rank 10 passes and
    /// rank 9 doesn't.
    /// </summary>
    public bool YouthRankIsEnough => Player.User is { Data.user.youthRank: var rank } && rank >= youthRankLimit;
}

public class LeagueType
{
    public int normal;
    public int vip;
    public int vipTop;
}

/// <summary>
/// Holds the numbers for stadiums and weathers. They are read from data, so they have to be
/// compared through these fields and can't serve as case labels of a switch.
/// </summary>
public class Match
{
    public Stadiums stadiums = new();
    public Weathers weathers = new();
    public int matchRestoreCacheLife;

    public class Stadiums
    {
        public int ownSchool;
        public int otherSchool;
        public int proper;
        public int national;
    }

    public class Weathers
    {
        public int unknown;
        public int sunny;
        public int cloudy;
        public int rainy;
        public int snowy;
        public int stormy;
        public int slightlyCloudy;
    }
}

/// <summary>
/// Holds the conditions for passing abilities on through a memorial link, and the material for a
/// reset. Skills, statuses and suitabilities each have a list with their own kind of condition.
/// </summary>
public class MemorialLink
{
    public InheritAbility inheritAbility = new();
    public MemorialReset reset = new();

    public class InheritAbility
    {
        public List<SkillInheritCondition> skills = [];
        public List<StatusInheritCondition> statuses = [];
        public List<SuitabilityInheritCondition> suitabilities = [];

        /// <summary>
        /// Ties a number of skills to a list of rarities.
        /// </summary>
        public class SkillInheritCondition
        {
            public int num;
            public int[] rarityList = [];
        }

        public class StatusInheritCondition
        {
            public float upCoefficient;
        }

        public class SuitabilityInheritCondition
        {
            public List<SuitabilityInheritDetail> consts = [];

            /// <summary>
            /// Describes one step from a suitability before to a suitability after, together with
            /// the suitability for all positions and for the primary one.
            /// </summary>
            public class SuitabilityInheritDetail
            {
                public string type = "";
                public int allPositionSuitability;
                public int primaryPositionSuitability;
                public int beforeSuitability;
                public int afterSuitability;
            }
        }
    }

    public class MemorialReset
    {
        public int itemTrainingMaterialId;
    }
}

public class MemorialPhoto
{
    public int levelMax;
    public int levelupItemTrainingMaterialId;
    public int mixRequireAmount;
}

public class OrivelleStairs
{
    public int chapterProgressMaxPoint;
    public int firstStoryStageId;
    public int firstGameStageId;
    public int festivalRank; // for the first one
    public int pageDenominator;
}

/// <summary>
/// Names the memory piece by id and type together, as the id alone doesn't tell the kind of item.
/// </summary>
public class PointConversion
{
    public MemoryPiece memoryPiece = new();

    public class MemoryPiece
    {
        public int id;
        public string type = "";
    }
}

/// <summary>
/// Holds the stamina limit and the lists of allowed values for a policy note.
/// </summary>
public class PolicyNote
{
    public int staminaBorderMax;
    public int[] stealBorderAllowanceValue = [];
    public int[] activeBenchCountAllowanceValue = [];
}

public class Practice
{
    public int cost;
    public int period;
}

public class Prerelease
{
    public string android = ""; // the version that uses the servers for the next release
}

/// <summary>
/// Gives the three states of a quest their numbers, which come from data and not from an enum.
/// </summary>
public class Quest
{
    public State state = new();

    public class State
    {
        public int start;
        public int inProgress;
        public int finish;
    }
}

/// <summary>
/// Holds the settings for ranking matches, including the list of difficulties with their own costs
/// and score rules.
/// </summary>
public class Ranking
{
    public int youthRankLimit; // also for scarecrow events and searches
    public int clientCacheTime; // in seconds
    public int rematchMakingTtl;
    public int[] opponentScoreBonuses = [];
    public int strongOpponentSlot;
    public RankingDifficulty[] difficulties = [];
}

/// <summary>
/// Describes one difficulty of ranking matches: what operations may cost, how that recovers per
/// inning, and how the score is raised and limited.
/// </summary>
public class RankingDifficulty
{
    public int id;
    public int operationCostMax;
    public int operationCostRecoveryPreInning;
    public int scoreBonus;
    public bool pointScoreBonusAvailable;
    public int scoreLimit;
}

/// <summary>
/// Holds the ranking types and regulations of scarecrow events. Their cache time is separate from
/// the one in Ranking, so changing one leaves the other as it is.
/// </summary>
public class Scarecrow
{
    public ScarecrowRankingType rankingType = new();
    public ScarecrowRegulation[] regulations = [];
    public int clientCacheTime; // in seconds
}

public class ScarecrowRankingType
{
    public int all;
    public int feather;
}

/// <summary>
/// Pairs a type with a list of numbers, so regulations of different kinds fit into one array.
/// </summary>
public class ScarecrowRegulation
{
    public string type = "";
    public int[] parameters = [];
}

/// <summary>
/// Gives each status its number. The names differ in places from those in
/// HallOfFameGrowthStatusPerLevel: control here, accuracy there.
/// </summary>
public class StatusType
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int control;
    public int stamina;
    public int throwing;
    public int baseStealing;
    public int baseRunning;
    public int leadership;
    public int resiliency;
    public int stretch;
    public int sharpness;
    public int quick;
    public int willpower;
    public int durability;
    public int lucky;
    public int intelligence;
    public int skillGradeRank;
    public int trustRank;
    public int trustLevel;
}

public class Success
{
    public int tutorialStoryId;
    public int youthRankLimit;
    public int masterModeRequirePointGrate;
    public int resetPoint;
    public Skip skip = new();
    public Growth growth = new();

    public class Growth
    {
        public int pointsPerStatus;
        public int[] limits = []; // by difficulty
    }

    /// <summary>
    /// Holds the limits for skipping, with the ticket prices as a list instead of a single number.
    /// </summary>
    public class Skip
    {
        public int requireGrade;
        public int numberMax;
        public int[] requireTicketNums = [];
    }
}

public class TeamContest
{
    public int youthRankLimit;
}

/// <summary>
/// Holds the skill slots, skill types and compatibility fractions for trust nodes.
/// </summary>
public class TrustNode
{
    public TrustNodeSkillSlot skillSlot = new();
    public TrustNodeSkillCategoryType skillCategoryType = new();
    public TrustNodeCharacterCompatibility characterCompatibility = new();
    /// <summary>
    /// Convert knows tiers 1 to 3 whatever this says. A higher tier would also need a field and a
    /// case there, or it would count as 0.
    /// </summary>
    public int compatibilityMaxTier;
}

/// The fraction of a supporter's strength that counts, depending on how well the girls get along.
public class TrustNodeCharacterCompatibility
{
    public float tier1;
    public float tier2;
    public float tier3;

    /// <summary>
    /// Outside tiers 1 to 3, such as 0 or 4, the fraction is 0, so the supporter adds nothing and
    /// no error is raised.
    /// </summary>
    public float Convert(int compatibility) => compatibility switch { 1 => tier1, 2 => tier2, 3 => tier3, _ => 0 };
}

public class TrustNodeSkillCategoryType
{
    public int characterSkill;
    public int captainSkill;
}

/// <summary>
/// Has the same field names as TrustNodeSkillCategoryType but holds slots and not types, so the two
/// must not be mixed up.
/// </summary>
public class TrustNodeSkillSlot
{
    public int characterSkill;
    public int captainSkill;
}

public class Tutorial
{
    public List<int> distributionCharacterIds = []; // the player chooses one of them
    public int newcomerLevel; // her level: when fully raised, she is one of the best in the team
}

public class User
{
    public int starPieceExchaneRate; // pieces per gem
    public int starForRecoverAct;
    /// <summary>
    /// Characters and the warehouse are extended separately: the first has a fixed star price, the
    /// second a rising price in club budget.
    /// </summary>
    public CharacterCapacity characterCapacity = new();
    public WarehouseCapacity warehouseCapacity = new();
    public int maxClubBudget;
    public int maxPocketMoney;
}

public class Vessik
{
    public string siteUrl = "";
}

public class VipTopMedal
{
    public int itemMedalId;
    public int medalNumLimitWeekly;
    public int freeMedalResetPoint;
    public int requireStarNumForRecovery;
    public int dailyRewardMedalNum;
}

/// <summary>
/// Holds the sizes of the warehouse and works out what the next extension costs. Sizes are kept
/// here and prices in clubBudgetRequired, though both use the names initial, max and
/// increasedByUpgraded.
/// </summary>
public class WarehouseCapacity
{
    public int initial;
    public int max;
    public int increasedByUpgraded;
    public WarehouseClubBudgetRequired clubBudgetRequired = new();

    /// The price of the next extension in club budget, which rises each time.
    public int PriceFrom(int capacity)
    {
        var price = clubBudgetRequired;
        // From this capacity on the highest price applies, even if the steps would give less.
        if (capacity >= price.borderCapacity) return price.max;
        // Counts the extensions made so far, rounding down: from 100 to 135 in steps of 10 makes
        // 3. A step of 0 is caught first, as it would divide by zero.
        int steps = increasedByUpgraded == 0 ? 0 : (capacity - initial) / increasedByUpgraded;
        // With a first price of 1000, a rise of 500 and 3 steps the price is 2500, unless max is
        // lower.
        return Math.Min(price.initial + price.increasedByUpgraded * steps, price.max);
    }
}

/// <summary>
/// Holds prices in club budget for WarehouseCapacity.PriceFrom.
/// </summary>
public class WarehouseClubBudgetRequired
{
    public int initial;
    public int max;
    public int increasedByUpgraded;
    /// <summary>
    /// A warehouse size and not a price, unlike the other three.
    /// </summary>
    public int borderCapacity;
}
