namespace Quorvin.Model.Master;

public class Capacity : MasterRecord
{
    public string title = "";
    public string type = "";
}

public class CapacityContainer : ArrayContainer<Capacity>;
