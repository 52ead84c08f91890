/*
 * Shows a nested card together with a count; SetCharacter shows or hides both, while SetAmount
 * only writes the number and doesn't touch their visibility.
 */
namespace Quorvin.GUI;

/// A card, and how many of it there are.
public sealed class CharacterListItemSquareWithAmount : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly Text? amountText;
    [Layout] public readonly Button button = null!;

    public CharacterListItem CharacterListItem => characterListItem;

    public void SetCharacter(ICharacter? character)
    {
        characterListItem.Object.Active = character != null;
        amountText?.Object.Active = character != null;
        // On null the hidden card isn't cleared, so it keeps its previous Model.
        if (character != null) characterListItem.SetCharacter(character, skinOn: true);
    }

    public void SetAmount(int amount) => amountText?.Value = $"{amount:N0}";
}
