namespace Quorvin.Model.Master;

public class Help : MasterRecord
{
    public int categoryId;
    public int order;
    public string title = "";
    public string content = "";
}

public class HelpContainer : ArrayContainer<Help>;
