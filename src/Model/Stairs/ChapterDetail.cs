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

    /// For the games that are still to be won, or for all once they are. Empty in a chapter that recommends nothing.
    public List<int> RecommendedTeamGrades =>
    [
        .. MatchStages.Where(stage => stage.HasRecommendation && (!stage.cleared || MatchStages.All(other => other.cleared)))
            .Select(stage => stage.recommendedTeamGrade),
    ];
}
