/*
 * Describes the boss match of a league, with its school, captain and reward.
 */
namespace Quorvin.Model;

public class LeagueMatchBossMatchInformation
{
    public string schoolName = "";
    public int schoolSuffix;
    public int captainMasterId;
    public Uniform? uniform;
    public int teamGradeScore;
    public int bossClearRewardId;

    /// <summary>
    /// Having no setter, this and the rewards below are computed on access and left out of the
    /// JSON.
    /// </summary>
    public string SchoolName => PlayerExtension.SchoolNameWith(schoolName, schoolSuffix);
    public List<GiftableReward> ChallengeMatchClearRewards => Manager.Master.LeagueMatchRewardSet.GetFirstRewards(bossClearRewardId);
}
