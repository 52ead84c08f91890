namespace Quorvin.Model;

/// A story about a girl that doesn't belong to one of her cards.
public partial class CharacterExtraStory
{
    public int id;

    public Master.CharacterStoryExtraStory? Master => Manager.Master.CharacterStoryExtraStory.Get(id);
}
