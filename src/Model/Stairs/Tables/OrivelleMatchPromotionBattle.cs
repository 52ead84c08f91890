namespace Quorvin.Model.Master;

public class OrivelleMatchPromotionBattle : MasterRecord
{
    public int matchId;
    public int matchWinConditionId;
    public int requireConditionClearStreak;
    public string winConditionHint = "";
    public string userHint = "";
    public string promotionBattleMessage = "";
}

public class OrivelleMatchPromotionBattleContainer : ArrayContainer<OrivelleMatchPromotionBattle>;
