namespace Quorvin.Model.Master;

public class AssortmentOrder : MasterRecord
{
    public string title = "";
    public string description = "";
    public int scheduleId;
}

public class AssortmentOrderContainer : ArrayContainer<AssortmentOrder>;
