namespace Quorvin.Model.Master.Controller;

[MasterTable("tidal_tactics")]
public class MasterTidalTacticController : SOTableController<TidalTactic, TidalTacticContainer>
{
    RowIndex<int, TidalTactic> Tactics => field ??= new(this, row => row.tacticId);

    public TidalTactic? GetByTacticId(int tacticId) => Tactics.First(tacticId);
}
