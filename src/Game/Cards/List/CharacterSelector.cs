namespace Quorvin.GUI;

/// Cards chosen one after the other, each with its number. The list has to redraw them to show the numbers.
public sealed class CharacterSelector
{
    readonly List<CharacterListElement> selectedItems = [];

    /// The maximum number of cards.
    public int SelectableCount { get; set; }

    public bool LockedCharacterSelectable { get; set; }

    /// The player tapped more cards than allowed.
    public event Action? OnOverSelectable;

    public int SelectedCount => selectedItems.Count;
    public List<ulong> SelectedItemIds => [.. SelectedItemCharacters.Select(character => character.id)];
    public List<Character> SelectedItemCharacters => [.. selectedItems.Select(item => item.Chara!)];

    /// Selects or deselects the card.
    public void OnItemSelected(CharacterListItemRectangular charaItem)
    {
        if (charaItem.CharacterListStatus is not { Chara: { } character } element || charaItem.IsLock && !LockedCharacterSelectable) return;
        if (selectedItems.Exists(item => item.Chara!.id == character.id)) RemoveSelectedItem(character.id);
        else if (selectedItems.Count >= SelectableCount) OnOverSelectable?.Invoke();
        else selectedItems.Add(element);
        UpdateSelectedNumber();
    }

    /// Adds cards up to the maximum.
    public void Add(IEnumerable<CharacterListElement> elements)
    {
        selectedItems.AddRange(elements.Except(selectedItems).Take(SelectableCount - SelectedCount));
        UpdateSelectedNumber();
    }

    public void RemoveSelectedItem(ulong removeId) => Remove(character => character.id == removeId);

    public void Remove(Predicate<Character> predicate)
    {
        foreach (var item in selectedItems.Where(item => predicate(item.Chara!))) item.IsDeleteTarget = false;
        selectedItems.RemoveAll(item => !item.IsDeleteTarget);
        UpdateSelectedNumber();
    }

    public void ClearSelected() => Remove(_ => true);

    void UpdateSelectedNumber()
    {
        foreach (var (index, item) in selectedItems.Index()) (item.DeleteFlagNumber, item.IsDeleteTarget) = (index + 1, true);
    }
}
