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

    /// After a victory, opponents return to their original strength.
    public bool HasOnlyRematches => MatchStages.All(stage => stage.cleared);

    /// For the unfinished games or, after the last victory, for all. Empty in a chapter without recommendations.
    public List<int> RecommendedTeamGrades =>
    [
        .. MatchStages.Where(stage => stage.HasRecommendation && (!stage.cleared || HasOnlyRematches))
            .Select(stage => stage.recommendedTeamGrade),
    ];
}
