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

    /// Schools that were beaten once play as at first.
    public bool HasOnlyRematches => MatchStages.All(stage => stage.cleared);

    /// For the games that are still to be won, or for all once they are. Empty in a chapter that recommends nothing.
    public List<int> RecommendedTeamGrades =>
    [
        .. MatchStages.Where(stage => stage.HasRecommendation && (!stage.cleared || HasOnlyRematches))
            .Select(stage => stage.recommendedTeamGrade),
    ];
}
