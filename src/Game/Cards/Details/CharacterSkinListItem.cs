using Quorvin.GUI;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// A picture that a card can wear. The one that she wears already can't be chosen.
public sealed class CharacterSkinListItem : Component
{
    [Layout] readonly CardFace face = null!;
    [Layout] readonly Text nameText = null!, subNameText = null!;
    [Layout] readonly Button selfButton = null!;
    [Layout] readonly SceneObject cursor = null!, currentImage = null!;

    Character look = null!;
    Action<Character>? onSelected;

    protected override void OnCreated() => selfButton.OnOneClick(() => onSelected?.Invoke(look));

    public void Set(Character shown, Action<Character> selected, bool isCurrent)
    {
        (look, onSelected) = (shown, selected);
        face.Show(look);
        (nameText.Value, subNameText.Value) = (look.GetCharacterProfile()?.FullName ?? "", look.asKnownAs);
        currentImage.Active = isCurrent;
        selfButton.Interactable = !isCurrent;
    }

    public void MarkIf(Character chosen) => cursor.Active = look == chosen;
}
