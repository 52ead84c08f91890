namespace Quorvin.Model.Master;

public class TacticEffect : MasterRecord
{
    public int tacticId;
    public string effect = "";
}

public class TacticEffectContainer : ArrayContainer<TacticEffect>;
