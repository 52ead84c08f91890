namespace Quorvin.Model.Master;

public class Local : MasterRecord
{
    public string title = "";
}

public class LocalContainer : ArrayContainer<Local>;
