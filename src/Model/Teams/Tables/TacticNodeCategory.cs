namespace Quorvin.Model.Master;

public class TacticNodeCategory : MasterRecord
{
    public string name = "";
}

public class TacticNodeCategoryContainer : ArrayContainer<TacticNodeCategory>;
