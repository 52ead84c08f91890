using Quorvin.Dialog.CharacterSort;
using Quorvin.Scene.CharacterList;

namespace Quorvin.Dialog;

/// Answers with the conditions that it was given once the player has settled on them. They are stored by then.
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
