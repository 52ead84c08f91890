using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("drill_complete_notifications")]
public class MasterDrillCompleteNotificationController : SOTableController<DrillCompleteNotification, DrillCompleteNotificationContainer>
{
    RowIndex<int, DrillCompleteNotification> Profiles => field ??= new(this, row => row.characterProfileId);

    public DrillCompleteNotification? GetByProfileId(int profileId) => Profiles.First(profileId);
}
