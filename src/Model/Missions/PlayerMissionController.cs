/*
 * Holds the player's mission sheets and merges new answers into them by category. Screens get
 * their steps from NextSteps, which flattens the missions of a sheet into steps and picks the next
 * one of each group. Claimed rewards are written into the held objects, so later queries see them
 * without a new list from the server.
 */
using R3;

namespace Quorvin.Model;

public class PlayerMissionController : PlayerModelController<PlayerMissionSheet>
{
    const string TeamEvaluationMissionType = "Mission::Type::BestTeamGradeScore";

    readonly PerWorld<Subject<MissionSheet>> sheetUpdates = new(() => new());
    readonly PerWorld<Subject<Mission>> missionUpdates = new(() => new());

    /// <summary>
    /// Without data, each read returns a new empty list, and changes to it are lost.
    /// </summary>
    public List<MissionSheet> MissionSheets => Data?.missionSheets ?? [];

    public override bool IsValid() => Data?.missionSheets != null;

    /// Each answer of the server contains one category. The others stay unchanged.
    public override void Set(PlayerMissionSheet? data, bool forceNotify = false)
    {
        // An empty answer changes nothing, so it can't clear a category.
        if (data?.missionSheets is not { Count: > 0 } sheets) return;
        // There is no held list to merge into yet, so the whole object is taken over.
        if (!IsValid())
        {
            base.Set(data, forceNotify);
            return;
        }
        // Replaces whole categories: if 1 and 2 are held and the answer contains 2, the sheets of
        // 1 stay and all old sheets of 2 go, even those missing from the answer.
        MissionSheets.RemoveAll(held => sheets.Exists(sheet => sheet.category == held.category));
        MissionSheets.AddRange(sheets);
    }

    /// <summary>
    /// Empties a category, which Set can't do because it ignores empty answers.
    /// </summary>
    public void RemoveAllSheetByCategory(int categoryId) => MissionSheets.RemoveAll(sheet => sheet.category == categoryId);

    public MissionSheet? GetMissionSheetById(int sheetId) => MissionSheets.Find(sheet => sheet.id == sheetId);

    public List<MissionSheet> GetMissionSheetsByCategory(MissionSheet.Category category) => [.. OfCategory(category).OrderBy(sheet => sheet.id)];

    /// The next step for each type of mission, then the steps with claimed rewards.
    public List<MissionStep> GetFilteredMissionStep(int sheetId) => NextSteps(sheetId, step => step.MissionType);

    /// The same, with a next step for each target.
    public List<MissionStep> GetTypeTargetIdGroupingMissionStep(int sheetId) => NextSteps(sheetId, step => (step.MissionType, step.TargetId));

    /// <summary>
    /// Counts at most one step per type, because claimed steps are never receivable.
    /// </summary>
    public int ReceivableRewardCount(int sheetId) => GetFilteredMissionStep(sheetId).Count(step => step.RewardReceivable);

    /// Whether a team of this strength would complete a mission. The missions for the team's rank are left out.
    public bool ExistsClearableBestTeamGradeScoreMissionReward(int teamEvaluation) => MissionSheets.Where(sheet => !sheet.OverEndAtNow
        && sheet.category != (int)MissionSheet.Category.TeamRank)
        .SelectMany(sheet => sheet.missions)
        .Any(mission => !mission.cleared && mission.MissionType == TeamEvaluationMissionType && mission.TargetValue <= teamEvaluation);

    public void ReceiveMissionSheetReward(int missionSheetId)
    {
        // An id that isn't held is ignored.
        if (GetMissionSheetById(missionSheetId) is not { } sheet) return;
        sheet.rewardReceived = true;
        sheetUpdates.Value.OnNext(sheet);
    }

    public void ReceiveMissionReward(Mission mission)
    {
        if (MissionSheets.SelectMany(sheet => sheet.missions).FirstOrDefault(held => held.id == mission.id) is not { } held) return;
        // Changes the held object instead of replacing it, so that MissionStep objects built on it
        // read the copied values.
        held.CopyFrom(mission);
        missionUpdates.Value.OnNext(mission);
    }

    IEnumerable<MissionSheet> OfCategory(MissionSheet.Category category) => MissionSheets.Where(sheet => sheet.category == (int)category);

    List<MissionStep> NextSteps<TKey>(int sheetId, Func<MissionStep, TKey> groupOf)
    {
        // The lookup returns an empty sequence for a missing key, so a sheet with only claimed or
        // only unclaimed steps needs no special case.
        var steps = MissionSheets.Where(sheet => sheet.id == sheetId).SelectMany(sheet => sheet.missions)
            .SelectMany(mission => mission.GetMissionSteps()).ToLookup(step => step.RewardReceived);
        // Unclaimed steps of one group with the targets 30, 10 and 50 leave only 10; claimed steps
        // follow ungrouped. MinBy can't return null here, because a group has at least one step.
        return [.. steps[false].GroupBy(groupOf).Select(same => same.MinBy(step => step.TargetValue)!), .. steps[true]];
    }
}
