/*
 * Shows one picture with its names and reports a press to the list that owns it. Set supplies the
 * picture and the callback, and MarkIf later moves the cursor when the choice changes.
 */
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene;

/// Another picture for a card. The current one can't be chosen.
public sealed class CharacterSkinListItem : Component
{
    [Layout] readonly CardFace face = null!;
    [Layout] readonly Text nameText = null!, subNameText = null!;
    [Layout] readonly Button selfButton = null!;
    [Layout] readonly SceneObject cursor = null!, currentImage = null!;

    Character skinCharacter = null!;
    Action<Character>? onSelectedAction;

    /// <summary>
    /// Wired once. It reads both fields at the time of the press, so it follows whatever Set stored
    /// last.
    /// </summary>
    protected override void OnCreated() => selfButton.OnOneClick(() => onSelectedAction?.Invoke(skinCharacter));

    public void Set(Character shown, Action<Character> selected, bool isCurrent)
    {
        (skinCharacter, onSelectedAction) = (shown, selected);
        face.Show(skinCharacter);
        (nameText.Value, subNameText.Value) = (skinCharacter.GetCharacterProfile()?.FullName ?? "", skinCharacter.asKnownAs);
        currentImage.Active = isCurrent;
        selfButton.Interactable = !isCurrent;
    }

    /// <summary>
    /// Called on the items of the list after a choice, so it both sets the cursor and removes it.
    /// </summary>
    public void MarkIf(Character chosen) => cursor.Active = skinCharacter == chosen;
}
