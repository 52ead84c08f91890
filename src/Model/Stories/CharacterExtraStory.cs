namespace Quorvin.Model;

public partial class CharacterExtraStory
{
    public int id;
}
