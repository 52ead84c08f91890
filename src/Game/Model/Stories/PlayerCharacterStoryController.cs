/*
 * Keeps the story lists in a dictionary by profile id. Update stores or replaces the list of one
 * profile, and Read marks a single story as read.
 */
namespace Quorvin.Model;

/// The stories by the girl's profile.
public partial class PlayerCharacterStoryController : PlayerModelController<Dictionary<int, CharacterStoryList>>
{
    public void Update(int profileId, CharacterStoryList storyList)
    {
        if (Data == null) Set([]);
        Data![profileId] = storyList;
    }

    public void Read(int storyId)
    {
        // Searches the lists of all profiles, since only the story's id is given. An unknown id
        // changes nothing.
        var story = Data?.Values.SelectMany(list => list.characters).SelectMany(character => character.stories).FirstOrDefault(story => story.id == storyId);
        if (story != null) story.state = (int)CharacterStory.Story.State.Read;
    }
}
