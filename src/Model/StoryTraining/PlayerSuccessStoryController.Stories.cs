namespace Quorvin.Model;

public partial class PlayerSuccessStoryController
{
    public IEnumerable<UserSuccessStory> ShowableStories => (Data ?? []).Where(story => story.Showable);
}
