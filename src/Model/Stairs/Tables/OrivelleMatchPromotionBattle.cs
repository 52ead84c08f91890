/*
 * Maps a row of orivelle_match_promotion_battles, which ties a match to a win condition, a streak
 * and texts.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_match_promotion_battles")]
public class OrivelleMatchPromotionBattle : MasterRecord
{
    public int matchId;
    public int matchWinConditionId;
    public int requireConditionClearStreak;
    public string winConditionHint = "";
    public string userHint = "";
    public string promotionBattleMessage = "";
}
