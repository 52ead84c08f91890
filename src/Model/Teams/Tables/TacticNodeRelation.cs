namespace Quorvin.Model.Master;

public class TacticNodeRelation : MasterRecord
{
    public int nodeId;
    public int parentNodeId;
}

public class TacticNodeRelationContainer : ArrayContainer<TacticNodeRelation>;
