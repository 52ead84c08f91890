/*
 * Shows the chosen girls and materials as icons in one grid, with a warning above the final
 * decision. ShowDialog merges both lists, girls first, and Show fills the grid anew each time.
 * Submit closes the dialog before it runs the caller's action.
 */
using System.Numerics;

namespace Quorvin.Scene;

/// Asks whether to use up all selected materials for her.
public sealed class CharacterLevelupConfirmDialog : DialogBase<CharacterLevelupConfirmDialog, CharacterLevelupConfirmDialog.Argument>
{
    public sealed record Argument(List<ICharacter> Stuffs, Action Submit);

    const int PilesInRow = 5;
    const float RowHeight = 126;

    [Layout] readonly Button cancelButton = null!, submitButton = null!;
    [Layout] readonly GridViewController gridView = null!;
    [Layout] readonly SceneObject materialIcon = null!;
    [Layout] readonly Text warningText = null!;

    Argument? props;
    Vector2 sizeForTwoRows;

    public static void ShowDialog(List<Character> girls, List<CharacterMaterial> materials, Action onSubmit) =>
        Open(new([.. girls, .. materials], onSubmit));

    public override void Load()
    {
        // Has to be measured before Show changes the size for the first time.
        sizeForTwoRows = Object.Rect.Size;
        cancelButton.OnOneClick(Close);
        submitButton.OnOneClick(Submit);
    }

    public override void Show(Argument argument)
    {
        props = argument;
        warningText.Value = UsedUpWarning.Of([.. argument.Stuffs.OfType<Character>()]);
        // Five icons still fit in one row and take 126 off the height, while six keep the full
        // size. Starting from the stored size prevents repeated openings from shrinking it
        // further.
        Object.Rect.Size = sizeForTwoRows - new Vector2(0, argument.Stuffs.Count <= PilesInRow ? RowHeight : 0);
        gridView.DeleteAllNode();
        foreach (var stuff in argument.Stuffs) AddIcon(stuff);
    }

    void AddIcon(ICharacter stuff)
    {
        var shown = materialIcon.Copy<CharacterListItemSquareWithAmount>();
        shown.SetCharacter(stuff);
        if (stuff is CharacterMaterial stack) shown.SetAmount(stack.amount);
        gridView.AddNode(shown.Object);
    }

    void Submit()
    {
        Close();
        props?.Submit();
    }
}
