namespace Quorvin.Model;

public partial class PlayerSuccessStoryController
{
    public IEnumerable<UserSuccessStory> Stories => Data ?? [];
    public IEnumerable<UserSuccessStory> ShowableStories => Stories.Where(story => story.Showable);
    public IEnumerable<UserSuccessStory> PlayableStories => Stories.Where(story => story.Playable);

    public bool HardStoryExist => ShowableStories.Any(story => story.StoryDifficulty == UserSuccessStory.Difficulty.Hard);

    public UserSuccessStory? GetStory(int storyId) => Stories.FirstOrDefault(story => story.storyId == storyId);

    /// The highest difficulty at which a team of this strength wins half of the matches or, if there is none, the easiest.
    public UserSuccessStory? Fitting(int groupId, int strength)
    {
        var versions = PlayableStories.Where(story => story.groupId == groupId).OrderBy(story => story.StoryDifficulty).ToList();
        return versions.FindLast(story => story.MatchesWonBy(strength) is var (won, matches) && won * 2 >= matches) ?? versions.FirstOrDefault();
    }

    /// The stories in which a skill can be learned, the newest first.
    public List<UserSuccessStory> Teaching(int skillId) => [.. Manager.Master.SuccessPointExchange.GetBySkillId(skillId)
        .Select(row => row.storyId).Distinct().Where(id => id != SharedConstants.I.success.tutorialStoryId).OrderDescending()
        .Select(id => Stories.FirstOrDefault(story => story.storyId == id && !story.Expired)).OfType<UserSuccessStory>()];
}
