namespace Quorvin.Model.Master;

public class OrivelleMatchYouthRankConfig : MasterRecord
{
    public int youthRank;
    public int requireAct;
    public int promotionBattleRequireTotalYell;
    public int promotionBattleId;
    public int matchGradeEvaluateGroupId;
    public int matchGradeExpConversionRate;
    public int matchGradeClubBudgetConversionRate;
    public int stadiumId;
}

public class OrivelleMatchYouthRankConfigContainer : ArrayContainer<OrivelleMatchYouthRankConfig>;
