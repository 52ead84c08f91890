/*
 * Shows one text, marks it if it is the current choice, and runs the handler that ItemSelectField
 * gave to Set when it is pressed.
 */
namespace Quorvin.Dialog.CharacterSort;

/// One of the choices in an <see cref="ItemSelectField"/>.
public sealed class ItemForSelect : Component
{
    [Layout] readonly Text label = null!;
    [Layout] readonly SceneObject mark = null!;

    public Button Button => field ??= Get<Button>()!;

    public void Set(string text, bool isCurrent, Action onChosen)
    {
        label.Value = text;
        mark.Active = isCurrent;
        Button.OnOneClick(onChosen);
    }
}
