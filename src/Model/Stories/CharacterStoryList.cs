namespace Quorvin.Model;

/// The stories of a girl, card by card.
public class CharacterStoryList
{
    public List<CharacterStory> characters = [];
    public List<CharacterExtraStory> extraStories = [];

    public int NewCount() => characters.Sum(character => character.NewCount());
}
