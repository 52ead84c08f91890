namespace Quorvin.Model.Master;

public class HelpCategory : MasterRecord
{
    public string title = "";
    public int order;
}

public class HelpCategoryContainer : ArrayContainer<HelpCategory>;
