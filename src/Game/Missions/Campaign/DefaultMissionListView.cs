/*
 * Fills the mission list for one sheet and sends the claims for its rewards. SetData stores the
 * sheet and the header and must come first, because Refresh and the handlers rely on them. Rows
 * and the sheet reward share the same handlers, bound once for each item. After a claim, or a
 * notice that time has run out, the view doesn't reload anything itself but emits
 * OnNeedSheetRequest, and its owner calls SetData with the new record.
 */
using System.Numerics;
using Quorvin.Scene.Mission;
using Quorvin.Scene.Stair;
using R3;

namespace Quorvin.Scene.CampaignMission;

/// The missions of a sheet, a suggestion for the next step, and the reward for completing all of them.
public sealed class DefaultMissionListView : Component
{
    const string HomePath = "mypage";

    readonly Subject<Unit> onNeedSheetRequest = new();
    readonly List<MissionViewListItem> rows = [];
    CommonHeader header = null!;

    [Layout] readonly MissionViewListItem sheetReward = null!, row = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly SceneObject rowPlace = null!;
    [Layout] readonly Button receiveAllButton = null!;
    [Layout] readonly RemainingTimeComponent receivableSchedule = null!;
    [Layout] readonly SceneObject deadline = null!;
    [Layout] readonly SceneObject? always;
    [Layout] readonly Text words = null!;
    [Layout] readonly TomorrowNote? tomorrow;

    /// Requests that the sheets are loaded again.
    public Observable<Unit> OnNeedSheetRequest => onNeedSheetRequest;

    public MissionSheet? Sheet { get; private set; }

    protected override void OnCreated()
    {
        Bind(sheetReward);
        receiveAllButton.OnOneClick(ReceiveAll);
    }

    void Bind(MissionViewListItem item)
    {
        item.OnGo += Go;
        item.OnReceive += Receive;
    }

    public void SetData(MissionSheet sheet, CommonHeader header)
    {
        // Compared before Sheet is replaced. A new record of the same sheet keeps the scroll
        // position, and another sheet starts at the beginning.
        if (Sheet?.id != sheet.id) list.NormalizedPosition = Vector2.UnitY;
        (Sheet, this.header) = (sheet, header);
        Refresh();
    }

    public void Refresh()
    {
        var sheet = Sheet!;
        var steps = InOrder(Player.Mission.GetTypeTargetIdGroupingMissionStep(sheet.id));
        sheetReward.SetData(sheet);
        while (rows.Count < steps.Count)
        {
            rows.Add(row.Object.Copy<MissionViewListItem>(rowPlace));
            Bind(rows[^1]);
        }
        // Collects the targets of steps with the same type and target id. Steps for 20, 5 and 10
        // give their row the sorted targets 5, 10, 20.
        var rungs = sheet.missions.SelectMany(mission => mission.GetMissionSteps())
            .ToLookup(step => (step.MissionType, step.TargetId), step => step.TargetValue);
        rows.Fill(steps, (row, step) => row.SetData(step, [.. rungs[(step.MissionType, step.TargetId)].Order()]));
        receiveAllButton.OpenUnless(Open.Any(open => Waiting(open).Any()) ? null : "NothingToCollect");
        words.Value = Advice(steps);
        // Also true for a sheet without steps, which therefore shows the note for tomorrow.
        if (steps.TrueForAll(step => step.RewardReceived)) tomorrow?.Show();
        else tomorrow?.Object.Active = false;
        // int.MaxValue means that the rewards have no end. The deadline is then hidden and its
        // finish time is set to 0.
        bool ends = sheet.receiveRewardEndAt != int.MaxValue;
        deadline.Active = ends;
        always?.Active = !ends;
        receivableSchedule.SetFinishTime(ends ? sheet.receiveRewardEndAt : 0);
    }

    /// The suggested step: to claim a reward, or to complete the mission that needs the least. Missions that count days
    /// can't be sped up. Among equal ones, those that need a certain game of a festival come last.
    static string Advice(List<MissionStep> steps)
    {
        if (steps.Exists(step => step.RewardReceivable)) return Localize.I.Get("MissionWordsWaiting");
        // The largest share of progress wins: 3 of 4 (0.75) beats 1 of 2 (0.5), and the cast to
        // double keeps these fractions. On a tie true beats false, so a path such as
        // "matchevent/2/7" loses. If only steps that link to the home screen are left, the text is
        // the one for being done.
        return steps.Where(step => !step.Cleared && step.LinkPath != HomePath)
            .MaxBy(step => ((double)step.Progress / step.TargetValue, step.LinkPath.Split('/') is not ["matchevent", _, _])) is { } next
            ? Localize.I.Format("MissionWordsNext", next.Title) : Localize.I.Get("MissionWordsDone");
    }

    /// Claimable missions come first, claimed ones last.
    public static List<MissionStep> InOrder(IEnumerable<MissionStep> steps) =>
        [.. steps.OrderBy(step => step.RewardReceived).ThenByDescending(step => step.Cleared).ThenBy(step => step.MissionId)];

    void Go(MissionStep step)
    {
        // Playing ends at OverEndAtNow, while claiming is checked against the separate end for
        // rewards.
        if (Sheet!.OverEndAtNow) TellEnd("CampaignMissionOutOfChallengeDateDesc");
        else SceneUtility.ChangeSceneByPath(step.LinkPath);
    }

    /// <summary>
    /// An item without a mission step is the one for the sheet reward.
    /// </summary>
    void Receive(MissionViewListItem item) =>
        Receive(item.MissionStep is { } step
            ? new ReceiveMissionRewardTask(step.MissionId)
            : new ReceiveMissionSheetRewardTask(Sheet!.id));

    /// The current sheet, and the others in the same list. A girl's sheet is alone.
    IEnumerable<MissionSheet> Open => Sheet!.category == (int)MissionSheet.Category.Character ? [Sheet]
        : Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Campaign).Where(sheet => !sheet.OverReceiveRewardEndAtNow)
            .OrderBy(sheet => sheet.id != Sheet.id);

    /// <summary>
    /// Several steps can belong to one mission, so ids 4, 4, 9 are sent as 4, 9.
    /// </summary>
    static IEnumerable<int> Waiting(MissionSheet sheet) =>
        Player.Mission.GetTypeTargetIdGroupingMissionStep(sheet.id).Where(step => step.RewardReceivable).Select(step => step.MissionId).Distinct();

    void ReceiveAll()
    {
        // Open is a lazy query that depends on the time. The array makes both kinds of tasks use
        // the same sheets, with the current one first.
        var sheets = Open.ToArray();
        Receive(
        [
            .. sheets.Where(sheet => sheet.SheetRewardWaits).Select(sheet => new ReceiveMissionSheetRewardTask(sheet.id)),
            new ReceiveAllMissionRewardsTask([.. sheets.SelectMany(Waiting)]),
        ]);
    }

    void Receive(params ApiTask<MissionRewardResponse>[] tasks)
    {
        // Checked when the player claims, since the view may have been open past the end.
        if (Sheet!.OverReceiveRewardEndAtNow)
        {
            TellEnd("CampaignMissionOutOfReceivableDateDesc");
            return;
        }
        MissionRewards.Receive(header.StarCoinWithCharacterCapacity, tasks, () => onNeedSheetRequest.OnNext(Unit.Default));
    }

    void TellEnd(string text) =>
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("Error"), Localize.I.Get(text), oneButton: true).Subscribe(_ => onNeedSheetRequest.OnNext(Unit.Default));

    protected override void OnDestroyed() => onNeedSheetRequest.Dispose();
}
