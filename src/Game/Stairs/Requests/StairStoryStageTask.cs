using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The player has read the story of a stage.
public class StairStoryStageTask(int stageId) : ApiTask<StairStoryStage>(Patch, $"/orivelle_stairs/story_stages/{stageId}")
{
    public StairStoryStage? StairStoryStage => Answer;

    protected override void UpdateModel()
    {
        Player.ItemObtainingRoute.UnlockStagesByStoryStageClear(Answer?.nextStages ?? []);
        if (stageId == SharedConstants.I.orivelleStairs.firstStoryStageId) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayFirstStoryStage);
    }
}
