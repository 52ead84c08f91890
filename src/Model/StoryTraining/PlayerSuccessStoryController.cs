namespace Quorvin.Model;

public partial class PlayerSuccessStoryController : PlayerModelController<UserSuccessStory[]>
{
    /// The free skips left today.
    public int SkipFreeTicketAmount { get; set; }
    public int SkipFreeTicketDailyMax { get; set; }

    /// Stories that were unlocked since the player last looked.
    public IReadOnlyList<int> NewStoryIds { get; private set; } = [];

    /// The first answer marks nothing as new.
    public override void Set(UserSuccessStory[]? stories, bool forceNotify = false)
    {
        int[]? known = Data == null ? null : [.. PlayableStories.Select(story => story.storyId)];
        foreach (var story in stories ?? []) story.Completed();
        base.Set(stories, forceNotify);
        if (known != null) NewStoryIds = [.. PlayableStories.Select(story => story.storyId).Except(known)];
    }

    public void MarkNewStories() => NewStoryIds = [];
}
