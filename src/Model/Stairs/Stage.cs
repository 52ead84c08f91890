using Quorvin.Model.Master;

namespace Quorvin.Model.OrivelleStairs;

public class Stage
{
    public List<Reward> dropRewards = [];
    public List<Reward> firstWinRewards = [];
    public int state; // 0 open, 1 locked, 2 hidden
    public int resourceAmount;
    public int orivelleStairsGameStageRequireResourceId;
    public string title = "";
    public string titlePrefix = "";
    public StageType stageType;
    public string school = "";
    public int schoolSuffix;
    public int enemyScore;
    public int recommendedTeamGrade; // 0 for none
    public uint stageId;
    public uint currentWinStreak;
    public bool isStarterResting; // because she has pitched the previous match
    public int beatenScore; // the previous strength if the opponent is weaker in a rematch, else 0
    public bool cleared;
    public int bestMatchGrade; // negative before the first match
    public bool isBonus;
    public bool isNew;
    public StageUnlockCondition? unlockCondition;
    public WinCondition? winCondition;

    const int EnemyScorePerYouthPoint = 100;

    public OrivelleStairsGameStage? MasterModel => Manager.Master.OrivelleStairsGameStage.Get((int)stageId);

    public bool IsOpen => state == 0;
    public bool IsLocked => state == 1;

    public string SchoolName => PlayerExtension.SchoolNameWith(school, schoolSuffix);
    public bool HasRecommendation => recommendedTeamGrade != 0;
    public int RecommendedTeamEvaluation => Manager.Master.TeamGradeScore.GetMinimumGradeScore(recommendedTeamGrade);

    public bool IsPlayerOrderUnderRecommendation =>
        HasRecommendation && Player.Team.GradePoint < RecommendedTeamEvaluation;

    public bool IsRivalStronger => Player.Team.GradePoint < enemyScore;

    public bool HasBeenPlayed => bestMatchGrade >= 0;

    /// Limited to the points that the player needs for the highest rank.
    public int GainYouthPoint => Math.Min(enemyScore / EnemyScorePerYouthPoint, Player.User.ReceivableYouthPoint);
}
