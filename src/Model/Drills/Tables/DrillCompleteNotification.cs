namespace Quorvin.Model.Master;

public class DrillCompleteNotification : MasterRecord
{
    public int characterProfileId;
    public string title = "";
    public string message = "";
}

public class DrillCompleteNotificationContainer : ArrayContainer<DrillCompleteNotification>;
