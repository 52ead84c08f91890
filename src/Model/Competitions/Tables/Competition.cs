namespace Quorvin.Model.Master;

[MasterTable("competitions")]
public class Competition : MasterRecord
{
    public string title = "";
    public int rematchLimitPerDay;
    public int competitionClassGroupId;
    public int competitionAreaMappingGroupId;
    public int competitionPointAdjustmentGroupId;
    public int competitionClassRewardGroupId;
    public int competitionMatchTimesRewardGroupId;
    public int competitionRankRewardSheetGroupId;
    public int competitionSameLocalRewardGroupId;
    public int rankingTargetStartCompetitionClassId;
    public int competitionSkillConversionGroupId;
    public int skillConversionStartCompetitionClassId;
    public int announcementId;
    public int scheduleId;
    public int characterExp;
    public int competitionChallengeTagSetGroupId;
}
