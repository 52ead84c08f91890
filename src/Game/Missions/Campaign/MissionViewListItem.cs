/*
 * Fills one entry of a campaign mission list, either from a whole sheet or from one mission step.
 * Both SetData overloads use the same ShowProgress and ShowState, and MissionStep tells afterwards
 * which of them ran last. Clicks only raise events; the item itself neither changes the scene nor
 * claims anything.
 */
namespace Quorvin.Scene.CampaignMission;

/// A mission, or the reward for a whole sheet.
public sealed class MissionViewListItem : Component
{
    [Layout] readonly MissionRewardIcons rewards = null!;
    [Layout] readonly Button receiveButton = null!;
    [Layout] readonly Button? goToButton;
    [Layout] readonly SceneObject received = null!, waiting = null!;
    [Layout] readonly Image? icon;
    [Layout] readonly Text? titleText;
    [Layout] readonly Text progressText = null!;
    [Layout] readonly Gauge progressBar = null!;

    public event Action<MissionStep>? OnGo;
    public event Action<MissionViewListItem>? OnReceive;

    /// Null for the reward of the sheet.
    public MissionStep? MissionStep { get; private set; }

    protected override void OnCreated()
    {
        goToButton.OnOneClick(() => OnGo?.Invoke(MissionStep!));
        receiveButton.OnOneClick(() => OnReceive?.Invoke(this));
    }

    public void SetData(MissionSheet sheet)
    {
        MissionStep = null;
        // Consecutive missions share a line.
        var lines = sheet.missions.SelectMany(mission => mission.GetMissionSteps()).GroupBy(step => (step.MissionType, step.TargetId)).ToList();
        // A line counts only when all its steps are cleared: three lines, two complete and one
        // half done, give 2/3.
        ShowProgress(lines.Count(line => line.All(step => step.Cleared)), lines.Count);
        Object.Active = sheet.ExistSheetRewards;
        ShowState(sheet.RewardReceivableSelf, sheet.rewardReceived);
        rewards.Show(sheet.GetRewardsMaster().Select(reward => new GiftableReward(reward)));
    }

    /// <param name="rungs">The targets of consecutive missions. Only the next one is listed, but all count for the sheet.</param>
    public void SetData(MissionStep step, int[] rungs)
    {
        MissionStep = step;
        // Rungs 10, 20, 50 and a target of 20 give place 2 of 3.
        titleText?.Value = rungs.Length > 1
            ? Localize.I.Format("MissionRung", step.Title, Array.IndexOf(rungs, step.TargetValue) + 1, rungs.Length) : step.Title;
        icon?.Picture = MissionIcon.Of(step.LinkPath);
        // A cleared step shows its full target whatever Progress says, such as 5/5.
        ShowProgress(step.Cleared ? step.TargetValue : step.Progress, step.TargetValue);
        ShowState(step.RewardReceivable, step.RewardReceived);
        goToButton?.Object.Active = !step.Cleared;
        rewards.Show(step.Rewards);
    }

    void ShowProgress(int done, int all)
    {
        progressText.Value = $"{done}/{all}";
        // The cast avoids integer division, so 3/4 gives 0.75; with nothing to do the bar is full.
        progressBar.Value = all > 0 ? (float)done / all : 1;
    }

    void ShowState(bool receivable, bool isReceived) => (receiveButton.Object.Active, waiting.Active, received.Active) = (receivable, receivable, isReceived);
}
