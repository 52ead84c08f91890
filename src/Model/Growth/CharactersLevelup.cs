namespace Quorvin.Model;

/// What a training has made of a girl.
public sealed class CharactersLevelup
{
    public Character? character;
    public LevelupQuality levelupQuality;

    /// What she didn't need after all. It stays in the bag.
    public List<CharacterMaterial>? spared;
}
