/*
 * Shows the mission sheet of one girl, or a substitute object when the player has no such sheet.
 * Show looks up the sheet's id, and Refresh draws from the player's data, again whenever the list
 * has asked for a new sheet and the request succeeds.
 */
using Quorvin.Scene.CampaignMission;
using Quorvin.Scene.Mission;
using R3;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A girl's missions and their rewards.
public sealed class PortalMissionView : PortalViewBase
{
    [Layout] readonly DefaultMissionListView missionListView = null!;
    [Layout] readonly SceneObject missingMissionObject = null!;

    /// <summary>
    /// Kept because the network callback calls Refresh without a profile id.
    /// </summary>
    int missionSheetId;

    protected override void OnCreated() => Own(missionListView.OnNeedSheetRequest.Subscribe(_ =>
        NetworkManager.I.Connect(new(new MissionSheetTask(MissionSheet.Category.Character)) { OnSuccess = Refresh })));

    public override void Show(int profileId)
    {
        missionSheetId = CharacterMissionLibrary.I?.GetMissionSheetId(profileId) ?? 0;
        CommonHeader.SetTitle("CharacterPortalMissionViewTitle");
        Refresh();
    }

    void Refresh()
    {
        var sheet = Player.Mission.GetMissionSheetById(missionSheetId);
        (missionListView.Object.Active, missingMissionObject.Active) = (sheet != null, sheet == null);
        if (sheet != null) missionListView.SetData(sheet, CommonHeader);
    }
}
