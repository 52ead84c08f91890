namespace Quorvin.Model;

/// A story that belongs to the girl, not to one of her cards.
public partial class CharacterExtraStory
{
    public int id;

    public Master.CharacterStoryExtraStory? Master => Manager.Master.CharacterStoryExtraStory.Get(id);
}
