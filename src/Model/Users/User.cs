namespace Quorvin.Model;

/// The player's own account.
public class User
{
    const int MostMoneyShown = 99999999, MostStarsShown = 999999;

    public ulong id;
    public string fullName = "";
    public string schoolName = "";
    public int schoolSuffix;
    public int localId;
    public int act; // the value at actUpdatedAt
    public int actMax;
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
    public long emblemReleasedAt; // 0 while it is locked, like those below
    public long buddyAchievementReleasedAt;

    public int Star => freeStar + purchasedStar;

    // Limited, because long numbers don't fit in the header.
    public string StarText => Star.UpTo(MostStarsShown);
    public string ClubBudget => clubBudget.UpTo((ulong)MostMoneyShown);
    public string PocketMoney => pocketMoney.UpTo((ulong)MostMoneyShown);
    public int CurrentAct => ActRecovery.Current(act, actMax, actUpdatedAt, TimeManager.ClientTimeStamp, SecondsPerAct);

    /// The time until the next point of stamina.
    public TimeSpan RemainingTime => CurrentAct >= actMax || SecondsPerAct == 0
        ? TimeSpan.Zero
        : TimeSpan.FromSeconds(SecondsPerAct - (TimeManager.ClientTimeStamp - actUpdatedAt) % SecondsPerAct);

    /// The time until the stamina is full.
    public int AllRemainingSeconds =>
        CurrentAct >= actMax ? 0 : (int)RemainingTime.TotalSeconds + SecondsPerAct * (actMax - CurrentAct - 1);

    /// Also true before the first day's stamp was given.
    public bool IsOnFirstDay => loginDaysCount == 0
        || loginDaysCount == 1 && TimeManager.ToGameDate(TimeUtil.FromUnixTime(loginBonusReceivedAt)) == TimeManager.ToGameDate(TimeManager.Now);

    public string FullSchoolName => PlayerExtension.SchoolNameWith(schoolName, schoolSuffix);
    public Master.Local? Local => Manager.Master.Local.Get(localId);
    public bool CanPlayCompetition => youthRank >= SharedConstants.I.competition.youthRankLimit;
    public bool CanPlayBuddy => youthRank >= SharedConstants.I.drill.youthRankLimit;
    public bool CanPlayTeamContest => youthRank >= SharedConstants.I.teamContest.youthRankLimit;

    static int SecondsPerAct => SharedConstants.I.client.actRecoverTime;

    public void ConsumeAct(int amount)
    {
        ActRecovery.Settle(this, TimeManager.ClientTimeStamp, SecondsPerAct);
        act = Math.Max(0, act - amount);
    }

    /// How many bought gems a payment uses: free ones are used first.
    public int IncludedPurchasedStar(int consumeStar) => Math.Clamp(consumeStar - freeStar, 0, purchasedStar);

    /// Use a copy to change an amount, because subscribers are only notified about a new object.
    public User Copy() => (User)MemberwiseClone();
}
