namespace Quorvin.Model;

public partial class LeagueMatchBossMatchInformation
{
    public string schoolName = "";
    public int schoolSuffix;
    public int captainMasterId;
    public int teamGradeScore;
    public int bossClearRewardId;
}
