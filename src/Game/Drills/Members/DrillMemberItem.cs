/*
 * Shows one place of a drill and holds who has it. With both DrillCharacterProfileId and
 * DrillCharacter null the place is free, with only the id set it is reserved, and with both set it
 * is taken. SetProfile, SetCharacter and Reset move it between these states. The buttons change
 * nothing here; they pass the item to callbacks that DrillMemberItemList sets, and it decides what
 * happens.
 */
using R3;

namespace Quorvin.Scene.Drill;

/// A place in a drill: free, reserved for a girl, or taken by one of her cards.
public sealed class DrillMemberItem : Component
{
    [Layout] readonly Button profileSelectButton = null!, cardSelectButton = null!, profileButton = null!, deleteButton = null!;
    [Layout] readonly SceneObject free = null!, taken = null!, bond = null!, paired = null!;
    [Layout] readonly Image profileImage = null!;
    [Layout] readonly Text profileName = null!, promise = null!, buddyLevel = null!;
    [Layout] readonly CharacterListItem characterListItem = null!;

    public int? DrillCharacterProfileId { get; private set; }
    public ICharacter? DrillCharacter { get; private set; }

    /// She practices as one of a pair.
    [Layout] public Toggle PairDrillCheck { get; private set; } = null!;

    public Action<DrillMemberItem>? OnClickSelectProfileButton { get; set; }
    public Action<DrillMemberItem>? OnClickSelectCardButton { get; set; }
    public Action<DrillMemberItem>? OnClickDeleteButton { get; set; }
    public Action? OnClickPairToggleButton { get; set; }

    protected override void OnCreated()
    {
        profileSelectButton.OnOneClick(() => OnClickSelectProfileButton?.Invoke(this));
        profileButton.OnOneClick(() => OnClickSelectProfileButton?.Invoke(this));
        cardSelectButton.OnOneClick(() => OnClickSelectCardButton?.Invoke(this));
        characterListItem.GetButton().OnOneClick(() => OnClickSelectCardButton?.Invoke(this));
        deleteButton.OnOneClick(() => OnClickDeleteButton?.Invoke(this));
        Own(PairDrillCheck.Changes.Subscribe(on =>
        {
            paired.Active = on;
            OnClickPairToggleButton?.Invoke();
        }));
    }

    /// <summary>
    /// Leaves the old name, picture and promise in place; SetProfile overwrites them before the
    /// place shows as taken again.
    /// </summary>
    public void Reset()
    {
        (DrillCharacterProfileId, DrillCharacter, PairDrillCheck.IsOn) = (null, null, false);
        (free.Active, taken.Active) = (true, false);
        SetPairToggleObjActive(false);
        SetBuddyLevel(null);
    }

    /// Removes the card if it belongs to another girl.
    public void SetProfile(int pId)
    {
        // Choosing the same girl again keeps her card and pair mark.
        if (DrillCharacterProfileId == pId) return;
        Reset();
        // Has to follow Reset, which clears the id.
        DrillCharacterProfileId = pId;
        promise.Value = "";
        profileName.Value = Master.CharacterProfile.Get(pId)?.FullName ?? "";
        RoundSdFace.SetImage(profileImage, pId, 1);
        (free.Active, taken.Active) = (false, true);
        ShowCard(false);
    }

    public void SetCharacter(ICharacter character)
    {
        if (character == DrillCharacter) return;
        // For another girl this resets the place. For the same girl it returns at once, so
        // swapping one of her cards for another relies on the lines below to clear the mark and
        // renew the promise.
        SetProfile(character.CharacterProfileId);
        DrillCharacter = character;
        PairDrillCheck.IsOn = false;
        // Stays empty if the place is not under a field view with a drill.
        promise.Value = Object.InParents<DrillFieldView>()?.Drill is { } drill ? DrillPromise.Of(drill, character) : "";
        characterListItem.SetCharacter(character, skinOn: true);
        ShowCard(true);
    }

    /// <summary>
    /// The card and the profile picture exclude each other, and only a chosen card can be deleted.
    /// </summary>
    void ShowCard(bool chosen) => (characterListItem.Object.Active, deleteButton.Object.Active, profileImage.Object.Active) = (chosen, chosen, !chosen);

    public void SetPairToggleObjActive(bool isActive) => PairDrillCheck.Object.Active = isActive;

    /// How well she knows her partner; null hides it.
    public void SetBuddyLevel(int? level)
    {
        // A comparison with null is false, so both null and level 0 hide the bond.
        bond.Active = level > 0;
        buddyLevel.Value = $"{level}";
    }
}
