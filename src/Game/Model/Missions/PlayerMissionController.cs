/*
 * Keeps the player's mission sheets and announces rewards taken. Set merges what arrives by
 * category, while the Receive methods change held objects in place and then notify the
 * subscribers.
 */
using R3;

namespace Quorvin.Model;

public partial class PlayerMissionController : PlayerModelController<PlayerMissionSheet>
{
    readonly PerWorld<Subject<MissionSheet>> sheetUpdates = new(() => new());
    readonly PerWorld<Subject<Mission>> missionUpdates = new(() => new());

    /// <summary>
    /// Without data this is a new empty list at each read, so changes to it are lost.
    /// </summary>
    public List<MissionSheet> MissionSheets => Data?.missionSheets ?? [];

    public override bool IsValid() => Data?.missionSheets != null;

    /// The server tells of one category at a time. Those it doesn't mention stay.
    public override void Set(PlayerMissionSheet? data, bool forceNotify = false)
    {
        // Null or an empty list changes nothing; to drop a category, call
        // RemoveAllSheetByCategory.
        if (data?.missionSheets is not { Count: > 0 } sheets) return;
        if (!IsValid())
        {
            base.Set(data, forceNotify);
            return;
        }
        // Drop the old sheets before adding the new. With categories 1 and 2 held and only 2
        // arriving, 1 stays and 2 is replaced whole.
        MissionSheets.RemoveAll(held => sheets.Exists(sheet => sheet.category == held.category));
        MissionSheets.AddRange(sheets);
    }

    public void RemoveAllSheetByCategory(int categoryId) => MissionSheets.RemoveAll(sheet => sheet.category == categoryId);

    public MissionSheet? GetMissionSheetById(int sheetId) => MissionSheets.Find(sheet => sheet.id == sheetId);

    public void ReceiveMissionSheetReward(int missionSheetId)
    {
        if (GetMissionSheetById(missionSheetId) is not { } sheet) return;
        sheet.rewardReceived = true;
        sheetUpdates.Value.OnNext(sheet);
    }

    public void ReceiveMissionReward(Mission mission)
    {
        if (MissionSheets.SelectMany(sheet => sheet.missions).FirstOrDefault(held => held.id == mission.id) is not { } held) return;
        // CopyFrom leaves challengeStartAt as held, while subscribers get the mission passed in.
        held.CopyFrom(mission);
        missionUpdates.Value.OnNext(mission);
    }

    public Observable<MissionSheet> MissionSheetUpdateAsObservable() => sheetUpdates.Value;
    public Observable<Mission> MissionUpdateAsObservable() => missionUpdates.Value;
}
