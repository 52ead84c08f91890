namespace Quorvin.Model;

public partial class PlayerSuccessStoryController
{
    public IEnumerable<UserSuccessStory> ShowableStories => (Data ?? []).Where(story => story.Showable);

    /// Where a skill can be won, the newest first.
    public List<UserSuccessStory> Teaching(int skillId) => [.. Manager.Master.SuccessPointExchange.Where(row => row.skillId == skillId)
        .Select(row => row.storyId).Distinct().Where(id => id != SharedConstants.I.success.tutorialStoryId).OrderDescending()
        .Select(id => (Data ?? []).FirstOrDefault(story => story.storyId == id && !story.Expired)).OfType<UserSuccessStory>()];
}
