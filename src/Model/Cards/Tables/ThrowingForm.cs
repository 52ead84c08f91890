/*
 * Holds the title of a throwing form.
 */
namespace Quorvin.Model.Master;

[MasterTable("throwing_forms")]
public class ThrowingForm : MasterRecord
{
    public string title = "";
}
