namespace Quorvin.Model;

/// The stories of a girl, card by card.
public partial class CharacterStoryList
{
    public List<CharacterStory> characters = [];
    public List<CharacterExtraStory> extraStories = [];
}
