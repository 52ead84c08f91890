/*
 * Describes a row of batting_forms, which adds only a title to the base record.
 */
namespace Quorvin.Model.Master;

[MasterTable("batting_forms")]
public class BattingForm : MasterRecord
{
    public string title = "";
}
