using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// The girls among whom a dialog lets the player choose one. A null among them becomes the button that removes the present one.
public sealed class GridViewControllerForCharaListSquareFull : CharaListGrid<CharacterListItemSquareFull>
{
    List<Character?> characters = [];

    /// The details of a card lead there.
    public bool TrainingAvailable { get; set; }

    /// Shows nothing yet: <see cref="SetInitNodes"/> does.
    public void SetCharacterList(List<Character?> charas) => characters = charas;

    public void SetInitNodes(AttentionParameterMode mode = AttentionParameterMode.Level)
    {
        SetAttentionMode(mode);
        foreach (var cell in GetAllCharacterListItems()) cell.TrainingButtonAvailable = TrainingAvailable;
        Show(characters);
    }

    /// What all cards tell, also those that scrolling brings.
    public void SetAttentionMode(AttentionParameterMode mode) => GetAllCharacterListItems().ForEach(cell => cell.SetAttentionParameterMode(mode));

    /// Call it before the next list. The marks of the cards are kept.
    public void Refresh()
    {
        Clear();
        characters = [];
    }
}
