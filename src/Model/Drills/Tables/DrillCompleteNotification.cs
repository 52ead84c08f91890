namespace Quorvin.Model.Master;

[MasterTable("drill_complete_notifications")]
public class DrillCompleteNotification : MasterRecord
{
    public int characterProfileId;
    public string title = "";
    public string message = "";
}
