/*
 * Describes one ranking difficulty by its operation costs, score bonus and score limit.
 */
namespace Quorvin.Model.Constants;

public class RankingDifficulty
{
    public int id;
    public int operationCostMax;
    public int operationCostRecoveryPreInning;
    public int scoreBonus;
    public bool pointScoreBonusAvailable;
    public int scoreLimit;
}
