/*
 * Describes a stage of a chapter: its state, rewards, enemy and conditions. Both conditions may be
 * null.
 */
namespace Quorvin.Model.OrivelleStairs;

public partial class Stage
{
    public List<Reward> dropRewards = [];
    public List<Reward> firstWinRewards = [];
    public int state; // 0 opened, 1 locked, 2 hidden
    public int resourceAmount;
    /// <summary>
    /// Id of the master row that says which resource the stage requires.
    /// </summary>
    public int orivelleStairsGameStageRequireResourceId;
    public string title = "";
    public string titlePrefix = "";
    /// <summary>
    /// Only stages of type Match are passed on when item routes are unlocked.
    /// </summary>
    public StageType stageType;
    public int enemyScore;
    public uint stageId;
    public uint currentWinStreak;
    public bool cleared;
    public int bestMatchGrade;
    public bool isBonus;
    public bool isNew;
    public bool hasRecommendation;
    public int recommendedTeamGrade;
    public StageUnlockCondition? unlockCondition;
    public WinCondition? winCondition;
}
