namespace Quorvin.Model.OrivelleStairs;

public class ChapterDetail
{
    public int enemyScoreMin;
    public int enemyScoreMax;
    public List<Reward> attentionRewards = [];
    public int point;
    public SkipFreeTicket? skipFreeTicket;
    public List<Stage> stages = [];
    public List<UnlockStage> unlockStages = [];

    IEnumerable<Stage> MatchStages => stages.Where(stage => stage.stageType == StageType.Match);

    /// Empty in a chapter that recommends nothing.
    public List<int> RecommendedTeamGrades => [.. MatchStages.Where(stage => stage.HasRecommendation).Select(stage => stage.recommendedTeamGrade)];
}
