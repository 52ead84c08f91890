/*
 * Finds the first notification row for a character profile, through an index created at the first
 * lookup.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterDrillCompleteNotificationController : Table<DrillCompleteNotification>
{
    RowIndex<int, DrillCompleteNotification> Profiles => field ??= new(this, row => row.characterProfileId);

    public DrillCompleteNotification? GetByProfileId(int profileId) => Profiles.First(profileId);
}
