namespace Quorvin.Model.Master;

[MasterTable("competition_classes")]
public class CompetitionClass : MasterRecord
{
    public string title = "";
    public string description = "";
    public int groupId;
    public int borderPoint;
    public string type = "";
    public int extraBorderParam;
    public int matchingOpponentUserNum;
    public int changePointAtWin;
    public int changePointAtLose;
    public int requireAct;
    public int matchId;
    public int changePointAtWinEnemyMatch;
    public int stadiumId;
    public int iconRank;
    public int iconLevel;
}
