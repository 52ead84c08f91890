namespace Quorvin.Model;

public class LeagueMatchBossMatchInformation
{
    public string schoolName = "";
    public int schoolSuffix;
    public int captainMasterId;
    public int teamGradeScore;
    public int bossClearRewardId;

    public string SchoolName => schoolName + SharedConstants.I.schoolSuffixes.ElementAtOrDefault(schoolSuffix);
    public List<GiftableReward> ChallengeMatchClearRewards => Manager.Master.LeagueMatchRewardSet.GetFirstRewards(bossClearRewardId);
}
