/*
 * Lists extra stories of a character profile, each with a title, an episode and a priority.
 */
namespace Quorvin.Model.Master;

public class CharacterStoryExtraStory : MasterRecord
{
    public int characterProfileId;
    public string title = "";
    public int storyType;
    public int episodeId;
    public int priority;
}

public class CharacterStoryExtraStoryContainer : ArrayContainer<CharacterStoryExtraStory>;
