/*
 * Shows the reward for finishing a whole growth sheet and how near it is. SetMissionSheet picks
 * between three states: claimable, already claimed, or a count of cleared missions. A press raises
 * OnReceive, which GrowthMissionScene answers with the same claim as for the panels.
 */
namespace Quorvin.GUI.GrowthMission;

/// The reward for a whole sheet. It can be claimed only after all others.
public sealed class GrowthMissionSheetRewardButton : Component
{
    [Layout] readonly Text rewardNameText = null!, progressText = null!;
    [Layout] readonly GiftableObjectIcon giftableObjectIcon = null!;
    [Layout] readonly Button receiveButton = null!;
    [Layout] readonly SceneObject clearObject = null!;

    public event Action? OnReceive;

    protected override void OnCreated()
    {
        giftableObjectIcon.RegisterItemDetailPopup();
        receiveButton.OnOneClick(() => OnReceive?.Invoke());
    }

    public void SetMissionSheet(MissionSheet sheet)
    {
        GiftableReward[] rewards = [.. sheet.GetRewardsMaster().Select(row => new GiftableReward(row))];
        rewardNameText.Value = string.Join('\n', rewards.Select(reward =>
            GiftItem.NameWithAmount(reward.giftableType, reward.giftableId, reward.amount)));
        giftableObjectIcon.SetGiftItem(rewards.FirstOrDefault());
        // The name text already gives the amounts.
        giftableObjectIcon.SetAmount(0);
        progressText.Value = $"{sheet.missions.Count(mission => mission.cleared)}/{sheet.missions.Count}";
        // The sheet may be receivable while mission rewards still wait; the button appears only
        // after those.
        bool receivable = sheet.RewardReceivableSelf && sheet.AlreadyReceivedAllMissionReward;
        (receiveButton.Object.Active, clearObject.Active, progressText.Object.Active) =
            (receivable, sheet.rewardReceived, !receivable && !sheet.rewardReceived);
    }
}
