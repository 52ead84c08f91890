using Quorvin.Model;

namespace Quorvin.Network;

/// The player has read a story of a girl.
public class CharacterStoryUpdateTask(int storyId) : ApiTask<Section.Rewards>(Patch, $"/character_stories/stories/{storyId}")
{
    public Section.Rewards? accepted => Answer;

    protected override void UpdateModel()
    {
        if (Answer?.user is { } user) Player.User.Set(new() { user = user });
        Player.CharacterStory.Read(storyId);
    }
}
