using System.Text.Json.Serialization;

namespace Quorvin.Model;

public partial class CompetitionStatus
{
    [JsonPropertyName("competitionClassId")] public int CompetitionClassId;
    [JsonPropertyName("point")] public int Point;
    [JsonPropertyName("localRank")] public int LocalRank;
    [JsonPropertyName("areaRank")] public int AreaRank;
    [JsonPropertyName("nationalRank")] public int NationalRank;
    [JsonPropertyName("bestCompetitionClassId")] public int BestCompetitionClassId; // its rewards were taken
    [JsonPropertyName("hasUnreadVisitorMatchHistory")] public bool HasUnreadVisitorMatchHistory;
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

    public void UpdateReceivedClassUpReward() => BestCompetitionClassId = CompetitionClassId;
}
