using Quorvin.Dialog.CharacterSort;
using Quorvin.Scene.CharacterList;

namespace Quorvin.Dialog;

/// Edits the given conditions and answers with them once the player has confirmed. They are saved by then.
public sealed class CharacterSortDialog : DialogBase<CharacterSortDialog, Conditions, Conditions>
{
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly ItemSelectField itemSelectField = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        Get<CompoundedCharacterFilter>()!.OnSubmit = Close;
    }

    public override void Show(Conditions conditions)
    {
        itemSelectField.Object.Active = false;
        Get<CompoundedCharacterFilter>()!.Show(conditions);
    }

    protected override void OnBackEvent()
    {
        if (itemSelectField.IsOpen) itemSelectField.Cancel();
        else base.OnBackEvent();
    }
}
