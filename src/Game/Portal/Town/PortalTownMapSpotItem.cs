/*
 * Shows where a girl can be met in one time period, and opens that spot of the town map on tap.
 * Set looks up the spot, while a watch compares the current period with this row's own. Both end
 * in SetInTime, which decides whether the button appears.
 */
using Quorvin.TownMap;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A girl's place in town at one time of day. The player can go there only at that time.
public sealed class PortalTownMapSpotItem : Component
{
    [Layout] readonly TimePeriod timePeriod;
    [Layout] readonly Image spotIcon = null!;
    [Layout] readonly Text title = null!, timeText = null!;
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject inTimeObject = null!, missingObject = null!, questIcon = null!;

    CharacterAllocator.SpotCharacterData? spotCharacterData;

    protected override void OnCreated()
    {
        timeText.Value = Localize.I.Format("TownMinutes", timePeriod.Minutes.First, timePeriod.Minutes.Last);
        button.OnOneClick(() => SceneUtility.ChangeSceneByPath($"townmap/{spotCharacterData!.SpotData!.id}"));
        Watch(() => CharacterAllocator.CurrentTimePeriod == timePeriod, SetInTime);
    }

    public void Set(int profileId)
    {
        // One girl may have several profile ids, so all are searched and the first result with a
        // spot wins. Hence SpotData is non-null wherever spotCharacterData is.
        spotCharacterData = Master.CharacterProfile.GetSameCharacterProfileIdsByProfileId(profileId)
            .SelectMany(id => TownManager.GetSpotCharacterDataByProfileId(id, timePeriod)).FirstOrDefault(found => found.SpotData != null);
        (title.Value, spotIcon.Picture) = (spotCharacterData?.SpotData!.Title ?? "", spotCharacterData?.SpotData!.Picture);
        questIcon.Active = spotCharacterData?.QuestStep?.StartStep == true;
        missingObject.Active = spotCharacterData == null;
        // The spot may change while the period doesn't, so the button is refreshed here too.
        SetInTime(CharacterAllocator.CurrentTimePeriod == timePeriod);
    }

    void SetInTime(bool inTime)
    {
        inTimeObject.Active = inTime;
        button.Object.Active = inTime && spotCharacterData != null;
    }
}
