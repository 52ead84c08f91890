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

    public bool ExistStageHavingRecommendation => MatchStages.Any(stage => stage.HasRecommendation);
    public bool IsAllStagesHavingRecommendation => MatchStages.All(stage => stage.HasRecommendation);
}
