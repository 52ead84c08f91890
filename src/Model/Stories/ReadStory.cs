namespace Quorvin.Model;

/// What a girl's story has brought. Read again, it brings nothing.
public sealed class ReadStory
{
    public CharacterStory.Reward? reward;
    public User? user;
}
