/*
 * Holds the name of a category of tactic nodes.
 */
namespace Quorvin.Model.Master;

[MasterTable("tactic_node_categories")]
public class TacticNodeCategory : MasterRecord
{
    public string name = "";
}
