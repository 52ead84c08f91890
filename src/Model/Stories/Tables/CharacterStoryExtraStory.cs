namespace Quorvin.Model.Master;

[MasterTable("character_story_extra_stories")]
public class CharacterStoryExtraStory : MasterRecord
{
    public int characterProfileId;
    public string title = "";
    public int storyType;
    public int episodeId;
    public int priority;

    public Episode? Episode => Manager.Master.Episode.Get(episodeId);
}
