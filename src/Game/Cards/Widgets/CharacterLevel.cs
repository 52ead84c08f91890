/*
 * Shows a card's level as a plain number, also at the maximum.
 */
namespace Quorvin.GUI;

public sealed class CharacterLevel : Component
{
    [Layout] readonly Text level = null!;

    public void SetCharacter(Character character) => level.Value = $"{character.level}";
}
