namespace Quorvin.Model.Master;

/// A series of cards with stories.
[MasterTable("character_story_characters")]
public class CharacterStoryCharacter : MasterRecord
{
    public int profileId;
    public int groupId;
    public int priority;
}

public class MasterCharacterStoryCharacterController : Table<CharacterStoryCharacter>
{
    RowIndex<int, CharacterStoryCharacter> Profiles => field ??= new(this, row => row.profileId);

    /// Sorted by priority, the highest first.
    public IEnumerable<CharacterStoryCharacter> Of(int profileId) => Profiles.All(profileId).OrderByDescending(row => row.priority);
}
