namespace Quorvin.Model;

/// The stories of a girl, grouped by card.
public class CharacterStoryList
{
    public List<CharacterStory> characters = [];
    public List<CharacterExtraStory> extraStories = [];

    public int NewCount() => characters.Sum(character => character.NewCount());
}
