namespace Quorvin.Model.Master;

public class CharacterStoryExtraStory : MasterRecord
{
    public int characterProfileId;
    public string title = "";
    public int storyType;
    public int episodeId;
    public int priority;

    public Episode? Episode => Manager.Master.Episode.Get(episodeId);
}

public class CharacterStoryExtraStoryContainer : ArrayContainer<CharacterStoryExtraStory>;
