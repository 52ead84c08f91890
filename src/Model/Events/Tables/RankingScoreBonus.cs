namespace Quorvin.Model.Master;

public class RankingScoreBonus : MasterRecord
{
    public int rankingId;
    public string targetType = "";
    public int targetId;
    public int coefficient;
}

public class RankingScoreBonusContainer : ArrayContainer<RankingScoreBonus>;
