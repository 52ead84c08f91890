/*
 * Holds the level, group and texts of a tactic, and looks up its TidalTactic by the record's id at
 * each read.
 */
namespace Quorvin.Model.Master;

[MasterTable("tactics")]
public class Tactic : MasterRecord
{
    public string title = "";
    public int level;
    public int groupId;
    public string description = "";
    public string effectDescription = "";

    public TidalTactic? TidalTactic => Manager.Master.TidalTactic.GetByTacticId(id);
}
