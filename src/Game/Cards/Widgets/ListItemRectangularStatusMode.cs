namespace Quorvin.GUI;

/// Stands over a list of cards and turns them all over together.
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

    /// Leaves out the practice cards while there are none.
    public void NextStatusMode()
    {
        var next = CharacterStatusList.GetNextStatusMode(statusMode);
        bool empty = next >= CharacterStatusList.Mode.SuccessCard && Master.SuccessCharacterCard.ObjectList.Count == 0;
        SetStatusMode(empty ? CharacterStatusList.Mode.Normal : next);
    }

    /// For a cell that has just changed hands.
    public void SetCharacterInfo(CharacterListItemRectangular item) => item.SetMode(statusMode, animation: false);
}
