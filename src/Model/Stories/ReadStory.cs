namespace Quorvin.Model;

/// The rewards for a girl's story. Reading it again brings none.
public sealed class ReadStory
{
    public CharacterStory.Reward? reward;
    public User? user;
}
