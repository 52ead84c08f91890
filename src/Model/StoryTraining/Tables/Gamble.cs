/*
 * Holds a row of the gambles table, as plain data without logic.
 */
namespace Quorvin.Model.Master;

[MasterTable("gambles")]
public class Gamble : MasterRecord
{
    public string title = "";
    public int scheduleId;
    public int itemMedalId;
    public int rematchLimit;
    public int shopCategoryId;
}
