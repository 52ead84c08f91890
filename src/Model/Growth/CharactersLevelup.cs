namespace Quorvin.Model;

/// The result of a training.
public sealed class CharactersLevelup
{
    public Character? character;
    public LevelupQuality levelupQuality;

    /// Materials that weren't needed, and are returned.
    public List<CharacterMaterial>? spared;
}
