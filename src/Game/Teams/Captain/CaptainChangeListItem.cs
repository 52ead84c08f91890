/*
 * Fills one row for a place in the line-up and reports its member's id through Chosen when the
 * button is clicked. The handler reads MyId and Chosen only at the click, so both can be set after
 * the row is created. An empty place keeps its row, with a substitute for the name.
 */
namespace Quorvin.GUI;

/// A place of a line-up whose girl could lead it.
public sealed class CaptainChangeListItem : Component
{
    [Layout] readonly CharacterListItem characterListItemSquare = null!;
    [Layout] readonly Text battingOrder = null!, asKnownAsText = null!, characterName = null!;
    [Layout] readonly Button selectButton = null!;
    [Layout] readonly SceneObject captainImage = null!;
    [Layout] readonly PositionMark positionImage = null!;

    public ulong MyId { get; private set; }
    public Action<ulong>? Chosen { get; set; }

    protected override void OnCreated() => selectButton.OnOneClick(() => Chosen?.Invoke(MyId));

    public void Set(TeamCharacter member, bool isCaptain)
    {
        MyId = member.id;
        var character = member.Character;
        (characterListItemSquare.Object.Active, selectButton.Interactable, captainImage.Active) =
            (character != null, character != null && !isCaptain, isCaptain);
        // The captain's row has no button at all, while an empty place keeps a visible one that
        // can't be used.
        selectButton.Object.Active = !isCaptain;
        battingOrder.Value = member.IsBenchMember ? "" : $"{member.battingOrder}";
        positionImage.Object.Active = character != null && !member.IsBenchMember;
        positionImage.Position = member.Position;
        asKnownAsText.Value = character?.CharacterMaster?.asKnownAs ?? "";
        characterName.Value = character?.ProfileMaster?.FullName ?? Localize.I.Get("OrderCompositionCaptainDialogNoMember");
        // The texts above have their own fallbacks; from here on a character is required.
        if (character == null) return;
        characterListItemSquare.SetCharacter(character, true);
        characterListItemSquare.SetPositionActive(false);
    }
}
