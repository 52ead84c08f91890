namespace Quorvin.GUI;

/// Cards that are chosen one after the other, each with its number. The list shows the marks when it redraws them.
public sealed class CharacterSelector
{
    readonly List<CharacterListElement> selectedItems = [];

    /// How many there may be.
    public int SelectableCount { get; set; }

    public bool LockedCharacterSelectable { get; set; }

    /// One more was tapped than there may be.
    public event Action? OnOverSelectable;

    public int SelectedCount => selectedItems.Count;
    public List<ulong> SelectedItemIds => [.. SelectedItemCharacters.Select(character => character.id)];
    public List<Character> SelectedItemCharacters => [.. selectedItems.Select(item => item.Chara!)];

    /// Chooses her, or no longer.
    public void OnItemSelected(CharacterListItemRectangular charaItem)
    {
        if (charaItem.CharacterListStatus is not { Chara: { } character } element || charaItem.IsLock && !LockedCharacterSelectable) return;
        if (selectedItems.Exists(item => item.Chara!.id == character.id)) RemoveSelectedItem(character.id);
        else if (selectedItems.Count >= SelectableCount) OnOverSelectable?.Invoke();
        else selectedItems.Add(element);
        UpdateSelectedNumber();
    }

    /// Adds as many of them as there may be.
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
