using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// The girls from whom the player chooses one in a dialog. A null among them becomes the button that removes the current girl.
public sealed class GridViewControllerForCharaListSquareFull : CharaListGrid<CharacterListItemSquareFull>
{
    List<Character?> characters = [];

    /// Whether a card's details lead to her training.
    public bool TrainingAvailable { get; set; }

    /// Shows nothing until <see cref="SetInitNodes"/> is called.
    public void SetCharacterList(List<Character?> charas) => characters = charas;

    public void SetInitNodes(AttentionParameterMode mode = AttentionParameterMode.Level)
    {
        SetAttentionMode(mode);
        foreach (var cell in GetAllCharacterListItems()) cell.TrainingButtonAvailable = TrainingAvailable;
        Show(characters);
    }

    /// Sets which value all cards show, including those that appear by scrolling.
    public void SetAttentionMode(AttentionParameterMode mode) => GetAllCharacterListItems().ForEach(cell => cell.SetAttentionParameterMode(mode));

    /// Call it before the next list. The marks of the cards are kept.
    public void Refresh()
    {
        Clear();
        characters = [];
    }
}
