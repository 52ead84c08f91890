using Quorvin.Model;

namespace Quorvin.Network;

/// Starts a training run. The caller adds the supporter and the team's grade to the body.
public class StoryStartTask(UserSuccessStory story) : ApiTask<StoryStartResponse>(Post, $"/success/stories/{story.storyId}/start")
{
    public StoryStartResponse? ResponseData => Answer;

    protected override void UpdateModel()
    {
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlaySuccess);
        if (story.StoryDifficulty == UserSuccessStory.Difficulty.Hard) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlaySuccessHard);
    }
}
