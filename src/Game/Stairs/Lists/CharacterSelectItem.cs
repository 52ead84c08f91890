/*
 * Shows one girl's face and name and passes the id of her profile on when pressed.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Stair;

/// A girl to choose.
public sealed class CharacterSelectItem : Component
{
    Action? onClicked;

    [Layout] readonly Button button = null!;
    [Layout] readonly CharacterThumbnailBasis faceImage = null!;
    [Layout] readonly Text nameText = null!;

    /// <summary>
    /// Reads the field at the press, so SetProfile can replace the action later.
    /// </summary>
    protected override void OnCreated() => button.OnOneClick(() => onClicked?.Invoke());

    public void SetProfile(CharacterProfile profile, Action<int> onSelected)
    {
        onClicked = () => onSelected(profile.id);
        // The face comes from the first card that belongs to the profile.
        faceImage.SetCharacter(Master.Character.FirstOrDefault(card => card.characterProfileId == profile.id)?.CreateCharacter(1), skinOn: true);
        nameText.Value = profile.CardName;
    }
}
