/*
 * Stores notification texts by character profile and finds the first row for a profile.
 */
namespace Quorvin.Model.Master;

[MasterTable("drill_complete_notifications")]
public class DrillCompleteNotification : MasterRecord
{
    public int characterProfileId;
    public string title = "";
    public string message = "";
}

public class MasterDrillCompleteNotificationController : Table<DrillCompleteNotification>
{
    /// <summary>
    /// The index is created on first access and then kept, so later lookups don't build it again.
    /// </summary>
    RowIndex<int, DrillCompleteNotification> Profiles => field ??= new(this, row => row.characterProfileId);

    public DrillCompleteNotification? GetByProfileId(int profileId) => Profiles.First(profileId);
}
