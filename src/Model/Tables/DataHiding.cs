/*
 * Names a table and the ids of its hidden rows; DataHidingManager.HideIds hands out a copy of the
 * ids.
 */
namespace Quorvin.Model;

public class DataHiding
{
    /// <summary>
    /// Compared exactly with the name in a MasterTable attribute, so upper and lower case count.
    /// </summary>
    public string hideTableName = "";
    public List<uint> hideIds = [];
}
