namespace Quorvin.Model;

/// The stories by the girl's profile id.
public class PlayerCharacterStoryController : PlayerModelController<Dictionary<int, CharacterStoryList>>
{
    public void Update(int profileId, CharacterStoryList storyList)
    {
        if (Data == null) Set([]);
        Data![profileId] = storyList;
    }

    public CharacterStoryList GetByProfileId(int profileId) => Data?.GetValueOrDefault(profileId) ?? new();

    /// One entry for each series of cards with stories, empty when the player has no card of it.
    public List<CharacterStory> GetCharacterStories(int profileId)
    {
        var known = GetByProfileId(profileId).characters;
        return [.. Manager.Master.CharacterStoryCharacter.Of(profileId)
            .Select(chain => known.Find(story => story.Character?.groupId == chain.groupId) ?? new())];
    }

    /// A present has unlocked it.
    public void AddExtraStory(Master.CharacterStoryExtraStory master)
    {
        if (Data?.GetValueOrDefault(master.characterProfileId) is not { } list) Update(master.characterProfileId, list = new());
        if (!list.extraStories.Exists(story => story.id == master.id)) list.extraStories.Add(new() { id = master.id });
    }

    public void Read(int storyId)
    {
        var story = Data?.Values.SelectMany(list => list.characters).SelectMany(character => character.stories).FirstOrDefault(story => story.id == storyId);
        if (story != null) story.state = (int)CharacterStory.Story.State.Read;
    }
}
