/*
 * Holds a card and a display mode for the detail dialog until Clear drops the card and returns the
 * mode to Normal.
 */
namespace Quorvin.Manager;

public sealed class CharacterDetailTempData
{
    public ICharacter? character;
    public CharacterDetailDialog.DisplayMode pokeMode;

    public void Clear() => (character, pokeMode) = (null, default);
}
