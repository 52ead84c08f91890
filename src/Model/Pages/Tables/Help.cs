/*
 * Holds a help page with its category id and order.
 */
namespace Quorvin.Model.Master;

[MasterTable("helps")]
public class Help : MasterRecord
{
    public int categoryId;
    public int order;
    public string title = "";
    public string content = "";
}
