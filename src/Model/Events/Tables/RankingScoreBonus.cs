namespace Quorvin.Model.Master;

[MasterTable("ranking_score_bonuses")]
public class RankingScoreBonus : MasterRecord
{
    public int rankingId;
    public string targetType = "";
    public int targetId;
    public int coefficient;
}
