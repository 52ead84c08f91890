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

    /// The strength of a rival with a recommendation is a secret until she is beaten.
    public bool HidesStrongest => MatchStages.Any(stage => stage is { HasRecommendation: true, cleared: false });
    public bool IsAllStagesHavingRecommendation => MatchStages.All(stage => stage.HasRecommendation);
}
