namespace Quorvin.Model.Master.Controller;

public class MasterTidalTacticController : Table<TidalTactic>
{
    RowIndex<int, TidalTactic> Tactics => field ??= new(this, row => row.tacticId);

    public TidalTactic? GetByTacticId(int tacticId) => Tactics.First(tacticId);
}
