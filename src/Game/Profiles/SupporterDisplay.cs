/*
 * Looks up the id among the player's characters and switches between two sets of objects: the icon
 * with both names, or the blank icon with the message.
 */
namespace Quorvin.GUI;

/// The girl who helps other schools, or a note that there is none.
public sealed class SupporterDisplay : Component
{
    [Layout] readonly CharacterListItem icon = null!;
    [Layout] readonly SceneObject supporterCharacterIconBlank = null!, noSelectedMessage = null!;
    [Layout] readonly Text asKnownAsName = null!, fullName = null!;

    public void SetSupporterCharacter(ulong characterId)
    {
        var helper = Player.Character.GetCharacterById(characterId);
        icon.Object.Active = asKnownAsName.Object.Active = fullName.Object.Active = helper != null;
        supporterCharacterIconBlank.Active = noSelectedMessage.Active = helper == null;
        // The icon and names are hidden by now, so their old content needn't be cleared.
        if (helper == null) return;
        icon.SetCharacter(helper, skinOn: true);
        // Both calls follow SetCharacter, which gives the icon its character.
        icon.SetConditionActive(false);
        icon.EnableDetailJump();
        (asKnownAsName.Value, fullName.Value) = (helper.OwnCard()?.asKnownAs ?? "", helper.ProfileMaster?.FullName ?? "");
    }
}
