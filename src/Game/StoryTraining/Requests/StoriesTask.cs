/*
 * Loads the stories, puts them and the free skip tickets into Player.SuccessStory, and reports the
 * play counts to the marketing profile.
 */
using Quorvin.Model;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The training stories.
public class StoriesTask() : ApiTask<StoriesTask.Response>(Get, "/success/stories")
{
    public sealed class Response
    {
        public UserSuccessStory[] stories = [];
        /// <summary>
        /// May be null, which counts as 0 tickets and a daily maximum of 0.
        /// </summary>
        public SkipFreeTicket? skipFreeTicket;
    }

    protected override void UpdateModel()
    {
        // Without an answer, the stored stories and tickets stay as they were.
        if (Answer is not { } response) return;
        (Player.SuccessStory.SkipFreeTicketAmount, Player.SuccessStory.SkipFreeTicketDailyMax) =
            (response.skipFreeTicket?.amount ?? 0, response.skipFreeTicket?.amountMax ?? 0);
        Player.SuccessStory.Set(response.stories);
        // Plays on hard count in both figures: 3 normal and 2 hard ones are reported as 5 and 2.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.SuccessPlayCount, response.stories.Sum(story => story.playCount));
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.SuccessHardPlayCount,
            response.stories.Where(story => story.StoryDifficulty == UserSuccessStory.Difficulty.Hard).Sum(story => story.playCount));
    }
}
