/*
 * Holds the player's standing in a tournament, with classes kept as ids and looked up in the
 * master data on each access. Comparing the current class with the best one whose reward was
 * claimed shows whether rewards are waiting, and UpdateReceivedClassUpReward ends that state. A
 * national challenge replaces the player's own class with the first national one when the
 * opponents' class is asked for.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class CompetitionStatus
{
    [JsonPropertyName("competitionClassId")] public int CompetitionClassId;
    [JsonPropertyName("point")] public int Point;
    [JsonPropertyName("localRank")] public int LocalRank;
    [JsonPropertyName("areaRank")] public int AreaRank;
    [JsonPropertyName("nationalRank")] public int NationalRank;
    [JsonPropertyName("bestCompetitionClassId")] public int BestCompetitionClassId; // the highest one with a claimed reward
    [JsonPropertyName("hasUnreadVisitorMatchHistory")] public bool HasUnreadVisitorMatchHistory;
    /// <summary>
    /// Separate from the flag of the same name in Competition, which is the one that decides
    /// whether points are shown.
    /// </summary>
    [JsonPropertyName("isAggregated")] public bool IsAggregated;
    [JsonPropertyName("sameLocalNationalUsers")] public List<CompetitionRankUser> SameLocalNationalUsers = [];
    [JsonPropertyName("todayRemainMatchCount")] public int TodayRemainMatchCount;
    [JsonPropertyName("isLastPeriod")] public bool IsLastPeriod;
    [JsonPropertyName("nationalChallengerMatchMakingStatus")] public NationChallengeState? NationalChallengerMatchMakingStatus;

    public class NationChallengeState
    {
        public bool hasResult;
        public bool isNationalChallenge;
    }

    /// 0 when the school has no rank.
    public int RankIn(CompetitionRankingType table) => table switch
    {
        CompetitionRankingType.Local => LocalRank,
        CompetitionRankingType.Area => AreaRank,
        _ => NationalRank,
    };

    public Master.CompetitionClass? CompetitionClass => Manager.Master.CompetitionClass.Get(CompetitionClassId);
    public Master.CompetitionClass? BestCompetitionClass => Manager.Master.CompetitionClass.Get(BestCompetitionClassId);

    /// <summary>
    /// Without a state from the server, both flags are false, so callers need no null check. The
    /// substitute isn't stored, so changes to it are lost.
    /// </summary>
    public NationChallengeState ChallengeMatch => NationalChallengerMatchMakingStatus ?? new();

    /// The class of the opponents. A challenger plays against schools of the last stage.
    public Master.CompetitionClass? MatchClass => ChallengeMatch.isNationalChallenge
        ? Player.Competition.CurrentCompetition is { } current ? Manager.Master.CompetitionClass.FirstNationalClass(current) : null
        : CompetitionClass;

    /// Right after the entry there is no best class yet.
    public bool HasUnreceivedClassUpRewards => BestCompetitionClass is { } best && CompetitionClass is { } own && best < own;

    /// <summary>
    /// Call it only once the rewards are claimed: the two classes are equal afterwards, so
    /// HasUnreceivedClassUpRewards becomes false.
    /// </summary>
    public void UpdateReceivedClassUpReward() => BestCompetitionClassId = CompetitionClassId;
}
