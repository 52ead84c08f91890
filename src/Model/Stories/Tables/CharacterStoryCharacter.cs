namespace Quorvin.Model.Master;

/// A chain of cards that has stories.
[MasterTable("character_story_characters")]
public class CharacterStoryCharacter : MasterRecord
{
    public int profileId;
    public int groupId;
    public int priority;
}
