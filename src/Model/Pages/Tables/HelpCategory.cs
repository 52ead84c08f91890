/*
 * Holds the title and order of a help category.
 */
namespace Quorvin.Model.Master;

[MasterTable("help_categories")]
public class HelpCategory : MasterRecord
{
    public string title = "";
    public int order;
}
