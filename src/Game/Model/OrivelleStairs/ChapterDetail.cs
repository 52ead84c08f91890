/*
 * Holds what a chapter shows once opened: its stages, enemy score range and notable rewards.
 */
namespace Quorvin.Model.OrivelleStairs;

public partial class ChapterDetail
{
    public int enemyScoreMin;
    public int enemyScoreMax;
    public List<Reward> attentionRewards = [];
    public int point;
    public SkipFreeTicket? skipFreeTicket;
    public List<Stage> stages = [];
    public List<UnlockStage> unlockStages = [];
}
