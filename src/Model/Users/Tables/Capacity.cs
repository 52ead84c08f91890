/*
 * Maps a row of the capacities table to a title and type.
 */
namespace Quorvin.Model.Master;

[MasterTable("capacities")]
public class Capacity : MasterRecord
{
    public string title = "";
    public string type = "";
}
