namespace Quorvin.Model.Master;

[MasterTable("tidal_tactics")]
public class TidalTactic : MasterRecord
{
    public int tacticId;
    public string description = "";
    public string effectDescription = "";
}

public class MasterTidalTacticController : Table<TidalTactic>
{
    RowIndex<int, TidalTactic> Tactics => field ??= new(this, row => row.tacticId);

    public TidalTactic? GetByTacticId(int tacticId) => Tactics.First(tacticId);
}
