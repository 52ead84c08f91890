namespace Quorvin.Model;

/// What a training has made of a girl.
public sealed class CharactersLevelup
{
    public Character? character;
    public LevelupQuality levelupQuality;
}
