using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Network;

/// Loads the training stories that the player can read again.
public class ChaptersTask() : ApiTask<ChapterList>(Get, "/success_stories")
{
    protected override void UpdateModel() => Player.StoryListSuccess.Set(Answer);
}

/// Loads the girls who appear in a training story.
public class PartnerCharactersTask(int chapterId) : ApiTask<PartnerCharacterList>(Get, $"/success_stories/{chapterId}/partner_characters")
{
    public PartnerCharacterList? Result => Answer;
}

public class SectionsTask(int chapterId) : ApiTask<SectionList>(Get, $"/success_stories/{chapterId}/sections")
{
    public SectionList? Result => Answer;
}

/// Loads the training stories.
public class StoriesTask() : ApiTask<UserSuccessStories>(Get, "/success/stories")
{
    protected override void UpdateModel()
    {
        if (Answer is not { } response) return;
        (Player.SuccessStory.SkipFreeTicketAmount, Player.SuccessStory.SkipFreeTicketDailyMax) =
            (response.skipFreeTicket?.amount ?? 0, response.skipFreeTicket?.amountMax ?? 0);
        Player.SuccessStory.Set(response.stories);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.SuccessPlayCount, response.stories.Sum(story => story.playCount));
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.SuccessHardPlayCount,
            response.stories.Where(story => story.StoryDifficulty == UserSuccessStory.Difficulty.Hard).Sum(story => story.playCount));
    }
}

/// Ends a training run. The caller adds the player's choices to the body.
public abstract class StoryEndTask<T>(string path) : ApiTask<T>(Post, path) where T : StoryFinishResponse
{
    int? trickSkillId;
    ulong visitorId;
    bool hasRareSkill;

    /// The skill that the visitor learns. Only the first call counts.
    public void SetTrickSkillId(ulong visitorId, int skillId)
    {
        if (trickSkillId != null || Player.Visitor.GetById(visitorId) == null) return;
        (trickSkillId, this.visitorId) = (skillId, visitorId);
        AddRequestBody("visitorTrickSkillId", skillId);
    }

    public void SetRareSkillFlag(bool hasRareSkill) => this.hasRareSkill = hasRareSkill;

    protected override void UpdateModel()
    {
        Player.SuccessOrder.Data?.Orders.RemoveAll(order => order.StoryId == SharedConstants.I.success.tutorialStoryId);
        if (hasRareSkill) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteRareSkillBySuccess);
        if (trickSkillId != null && Player.Visitor.GetById(visitorId)?.practice is { } practice) practice.learnableSkillId = trickSkillId;
    }
}

public class StoryFinishTask(int storyId) : StoryEndTask<StoryFinishResponse>($"/success/stories/{storyId}/finish");

/// Repeats a run that the player has completed before.
public class StorySkipTask(int storyId) : StoryEndTask<StorySkipResponse>($"/success/stories/{storyId}/skip");

/// Starts a training run with the line-up that is saved for the story.
/// <param name="masterMode">Special practices are played automatically.</param>
public class StoryStartTask(UserSuccessStory story, Supporter? supporter = null, bool masterMode = false)
    : ApiTask<StoryStartResponse>(Post, $"/success/stories/{story.storyId}/start")
{
    protected override void PrepareRequest()
    {
        if (supporter != null)
        {
            AddRequestBody(supporter.isVisitor ? "visitorUserId" : supporter.isFriend ? "friendId" : "supporterId", supporter.id);
            AddRequestBody("characterId", supporter.supportCharacter?.id);
        }
        if (masterMode) AddRequestBody("masterMode", true);
        AddRequestBody("teamGradeScore", Player.SuccessOrder.GetOrderByStoryId(story.storyId)?.TeamGradePoint ?? 0);
    }

    protected override void UpdateModel()
    {
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlaySuccess);
        if (story.StoryDifficulty == UserSuccessStory.Difficulty.Hard) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlaySuccessHard);
    }
}

/// Loads how many items of the training stories are available this week.
public class SuccessExchangeableItemTask() : ApiTask<SuccessPointExchangeItemModel>(Get, "/success/exchangeable_items")
{
    public override bool Available => !Player.SuccessPointExchangeItem.IsValid() || Player.SuccessPointExchangeItem.IsExpired;

    protected override void UpdateModel() => Player.SuccessPointExchangeItem.Set(Answer);
}

/// Saves a run, so that it can be repeated.
public class SuccessLogTask(int storyId, int number) : ApiTask(Post, $"/success/stories/{storyId}/log")
{
    protected override void PrepareRequest() => AddRequestBody("number", number);
}

/// Deletes the line-up for a training story.
public class SuccessOrderDeleteTask(int storyId) : ApiTask(Delete, "/success/orders")
{
    protected override void PrepareRequest() => AddRequestBody("storyId", storyId);

    protected override void UpdateModel() => Player.SuccessOrder.Data?.Orders.RemoveAll(order => order.StoryId == storyId);
}

/// Saves a line-up for a training story. An unchanged one is not sent.
public class SuccessOrderSaveTask(List<TeamCharacter> characters, int storyId) : ApiTask<PlayerSuccessOrder>(Patch, "/success/orders")
{
    readonly SuccessOrder order = new() { Characters = characters, StoryId = storyId, CaptainId = characters.FirstOrDefault()?.id ?? 0 };

    public override bool Available => Player.SuccessOrder.GetOrderByStoryId(storyId)?.IsEqual(order) != true;

    protected override void PrepareRequest()
    {
        AddRequestBody("order", order);
        AddRequestBody("storyId", storyId);
    }

    protected override void UpdateModel()
    {
        if (Answer != null) Player.SuccessOrder.Update(Answer);
    }
}

/// Loads the line-ups for the training stories, or for one of them.
public class SuccessOrderTask(int? storyId = null) : ApiTask<PlayerSuccessOrder>(Get, "/success/orders")
{
    public override bool Available => Player.SuccessOrder.Data == null || storyId is { } id && Player.SuccessOrder.GetOrderByStoryId(id) == null;

    protected override void PrepareRequest()
    {
        if (storyId != null) AddRequestBody("storyId", storyId);
    }

    protected override void UpdateModel()
    {
        if (Answer != null) Player.SuccessOrder.Update(Answer);
    }
}

/// Loads the run that can be resumed.
public class SuccessProgressTask() : ApiTask<PlayerSuccessProgress>(Get, "/success/progress")
{
    protected override void UpdateModel() => Player.SuccessProgress.Set(Answer);
}

/// Ends a run that began with older rules, and refunds its stamina.
public class SuccessTakeBackTask() : ApiTask(Delete, "/success/progress");

/// Loads schools that lend a girl to a player with few friends.
public class SupportersTask() : ApiTask<PlayerSupporterController.SupporterData>(Get, "/success/supporters")
{
    const int EnoughFriends = 15;

    public override bool Available => Player.Friendship.Data == null || Player.Friendship.AllFriends.Count() < EnoughFriends;

    protected override void UpdateModel() => Player.Supporter.Set(Answer);
}
