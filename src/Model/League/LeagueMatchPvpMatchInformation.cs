namespace Quorvin.Model;

public partial class LeagueMatchPvpMatchInformation
{
    public ulong opponentUserId;
    public int captainMasterId;
    public int youthRank;
    public bool willConsumeAct;
    public string schoolName = "";
    public int schoolSuffix;
    public int teamGradeScore;
    public int epithetId;
}
