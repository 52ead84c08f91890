namespace Quorvin.Model.Master;

public class TidalTactic : MasterRecord
{
    public int tacticId;
    public string description = "";
    public string effectDescription = "";
}

public class TidalTacticContainer : ArrayContainer<TidalTactic>;
