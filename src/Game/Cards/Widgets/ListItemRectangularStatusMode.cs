namespace Quorvin.GUI;

/// Flips all cards of a list together.
public sealed class ListItemRectangularStatusMode : Component
{
    CharacterStatusList.Mode statusMode;
    List<CharacterListItemRectangular>? listItems;

    public List<CharacterListItemRectangular> ListItems => listItems ??= Object.AllInChildren<CharacterListItemRectangular>(inactive: true);

    public void SetStatusMode(CharacterStatusList.Mode setMode)
    {
        statusMode = setMode;
        foreach (var item in ListItems) item.SetMode(setMode, animation: true);
    }

    /// Skips the practice cards when there are none.
    public void NextStatusMode()
    {
        var next = CharacterStatusList.GetNextStatusMode(statusMode);
        bool empty = next >= CharacterStatusList.Mode.SuccessCard && Master.SuccessCharacterCard.ObjectList.Count == 0;
        SetStatusMode(empty ? CharacterStatusList.Mode.Normal : next);
    }

    /// For a cell that has just received another card.
    public void SetCharacterInfo(CharacterListItemRectangular item) => item.SetMode(statusMode, animation: false);
}
