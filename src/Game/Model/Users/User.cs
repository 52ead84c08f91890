/*
 * Holds the state of the account as plain fields, without logic: names, currencies, ranks,
 * capacities and times. The names start as empty text, while the birthday and the skill points may
 * be null and need a check before use.
 */
namespace Quorvin.Model;

/// The player's own account.
public partial class User
{
    public ulong id;
    public string fullName = "";
    public string schoolName = "";
    public int schoolSuffix;
    public int localId;
    public int act; // as it was at actUpdatedAt
    public int actMax;
    /// <summary>
    /// The moment for which act holds, so the two have to be replaced together.
    /// </summary>
    public long actUpdatedAt;
    public int freeStar;
    public int purchasedStar;
    public int starPiece;
    public ulong pocketMoney;
    public ulong clubBudget;
    public bool exhibitionAllow;
    public ulong supportCharacterId;
    public int usherPolicy;
    public int youthRank;
    public int yell;
    public int youthPoint;
    public long loginBonusReceivedAt;
    public int loginDaysCount;
    public int characterCapacity;
    public int warehouseCapacity;
    public Birthday? birthday;
    public int monthlyBilling;
    public SkillPoints? skillPoints;
    public int pieceOfWisdom;
    public int coachingPower;
    public int epithetId;
    public long emblemReleasedAt; // 0 while they are closed to the player, as below
    public long buddyAchievementReleasedAt;
}
