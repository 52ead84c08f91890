/*
 * Holds an effect of a tactic as a string, linked by tacticId.
 */
namespace Quorvin.Model.Master;

[MasterTable("tactic_effects")]
public class TacticEffect : MasterRecord
{
    public int tacticId;
    public string effect = "";
}
