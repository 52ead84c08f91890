/*
 * Shows one member as a row of the captain list and passes its two buttons on to the list found
 * among its parents. Init redraws the row for new data, while the list controls the frame
 * separately through Marked.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// The captain, or a member who could become captain.
public sealed class CaptainSettingListItem : PoolItem<TeamCharacter>
{
    [Layout] readonly CharacterListItem characterIcon = null!;
    [Layout] readonly PositionMark placeMark = null!;
    [Layout] readonly Text battingOrderText = null!, asKnownAsText = null!, profileNameText = null!;
    [Layout] readonly Button selectButton = null!, settingButton = null!;
    [Layout] readonly SceneObject selectedFrame = null!, captainMark = null!;

    public bool Marked { set => selectedFrame.Active = value; }

    protected override void OnCreated()
    {
        var list = Object.InParents<CaptainSettingList>()!;
        // The callback is read at the click, not here, so the list's owner may set it after the
        // row was created.
        selectButton.OnOneClick(() => list.Selected?.Invoke(ItemData));
        settingButton.OnOneClick(() => list.Appointed?.Invoke(ItemData));
    }

    public override void Init(TeamCharacter data)
    {
        base.Init(data);
        // Needs a cell with a character; CaptainSettingView.Reload filters out the empty ones.
        var character = data.Character!;
        characterIcon.SetCharacter(character, true);
        characterIcon.HidePosition();
        // On the bench she has no place on the field, so the position of her card is shown.
        placeMark.Position = data.TargetPosition == Position.Index.Bench ? character.MarkedPosition : data.TargetPosition;
        battingOrderText.Value = data.IsBenchMember ? "" : $"{data.battingOrder}";
        asKnownAsText.Value = character.CharacterMaster?.asKnownAs ?? "";
        profileNameText.Value = character.ProfileMaster?.FullName ?? "";
        bool isCaptain = data.id == this.Draft.EditingCaptainId;
        (captainMark.Active, settingButton.Object.Active) = (isCaptain, !isCaptain);
    }
}
