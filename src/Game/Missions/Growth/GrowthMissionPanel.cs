/*
 * Shows one growth mission and offers what fits its state: go to it, claim its reward, or read its
 * details. GrowthMissionScene copies the panels once and calls SetMission again whenever a sheet
 * is shown. Claims go out through OnReceive, since the scene makes the request for the entire
 * sheet.
 */
namespace Quorvin.GUI.GrowthMission;

/// One of the nine missions.
public sealed class GrowthMissionPanel : Component
{
    /// <summary>
    /// Unset until SetMission; the click handlers read it when pressed, so they follow the latest
    /// mission.
    /// </summary>
    Model.Mission mission = null!;

    [Layout] readonly Button detailButton = null!, challengeButton = null!, receiveButton = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Text titleText = null!, descriptionText = null!, amountText = null!;
    [Layout] readonly GiftableObjectIcon giftableObjectIcon = null!;
    [Layout] readonly SceneObject waiting = null!, received = null!;

    public event Action? OnReceive;

    protected override void OnCreated()
    {
        giftableObjectIcon.RegisterItemDetailPopup();
        detailButton.OnOneClick(Press);
        challengeButton.OnOneClick(() => SceneUtility.ChangeSceneByPath(mission.Link));
        receiveButton.OnOneClick(() => OnReceive?.Invoke());
    }

    void Press()
    {
        if (mission.RewardReceivable) OnReceive?.Invoke();
        else MissionInfoDialog.Open(new()
        {
            Description = mission.Description, Link = mission.Link, Cleared = mission.cleared, Rewards = mission.GetGiftableRewards(),
        });
    }

    public void SetMission(Model.Mission mission)
    {
        this.mission = mission;
        (titleText.Value, descriptionText.Value) = (mission.Title, mission.Description);
        // A mission at 3 of 5 adds (3/5); cleared ones and targets of 1 add nothing.
        if (mission is { cleared: false, TargetValue: > 1 and var all }) descriptionText.Value += $" ({mission.progress}/{all})";
        icon.Picture = MissionIcon.Of(mission.Link);
        var rewards = mission.GetGiftableRewards();
        giftableObjectIcon.SetGiftItem(rewards.FirstOrDefault());
        // Name comes from the icon, so SetGiftItem must run first.
        amountText.Value = giftableObjectIcon.Name + (rewards.Count > 1 ? Localize.I.Get("ExistOtherMissionReward") : "");
        challengeButton.Object.Active = !mission.cleared;
        receiveButton.Object.Active = waiting.Active = mission.RewardReceivable;
        received.Active = mission.rewardReceived;
    }
}
