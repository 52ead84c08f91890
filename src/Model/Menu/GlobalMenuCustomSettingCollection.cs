/*
 * Keeps the order and visibility of the menu's buttons, which are identified by gridName. The list
 * itself may be in any order, since readers sort it by gridIndex. WriteLastIndex and
 * AddNotApplicableDataFromOther build the new order first and then number all buttons again from
 * 0.
 */
namespace Quorvin.Model;

/// The arrangement of the menu. The positions start at 0, and each is used once.
public class GlobalMenuCustomSettingCollection
{
    public List<GlobalMenuCustomSetting> globalMenuCustomSettings = [];

    IEnumerable<GlobalMenuCustomSetting> InOrder => globalMenuCustomSettings.OrderBy(setting => setting.gridIndex);

    /// <summary>
    /// Copies the buttons too, so that editing the copy leaves this arrangement unchanged.
    /// </summary>
    public GlobalMenuCustomSettingCollection Clone() => new() { globalMenuCustomSettings = globalMenuCustomSettings.ConvertAll(setting => setting.Clone()) };

    /// Whether both menus look the same to the player.
    public bool CompareGridPanelPosition(GlobalMenuCustomSettingCollection other) =>
        globalMenuCustomSettings.Count == other.globalMenuCustomSettings.Count && Shown().SequenceEqual(other.Shown());

    public void SetAllState(bool state) => globalMenuCustomSettings.ForEach(setting => setting.gridState = state);

    /// <summary>
    /// Moves a button to the end: with A, B, C at 0, 1, 2, moving A gives B 0, C 1, A 2. An unknown
    /// name changes nothing.
    /// </summary>
    public void WriteLastIndex(string gridName)
    {
        if (Find(gridName) is { } last) Number([.. InOrder.Where(setting => setting != last), last]);
    }

    /// Appends buttons that are missing here.
    public void AddNotApplicableDataFromOther(GlobalMenuCustomSettingCollection other)
    {
        // Cloned because Number writes to them, and the other menu must keep its own indexes.
        var missing = other.globalMenuCustomSettings.FindAll(setting => Find(setting.gridName) == null).ConvertAll(setting => setting.Clone());
        // Has to be settled before AddRange: the missing buttons still carry indexes from the
        // other menu and would be sorted in between the ones here.
        GlobalMenuCustomSetting[] order = [.. InOrder, .. missing];
        globalMenuCustomSettings.AddRange(missing);
        Number(order);
    }

    GlobalMenuCustomSetting? Find(string gridName) => globalMenuCustomSettings.Find(setting => setting.gridName == gridName);

    IEnumerable<string> Shown() => InOrder.Where(setting => setting.gridState).Select(setting => setting.gridName);

    static void Number(GlobalMenuCustomSetting[] order)
    {
        for (int i = 0; i < order.Length; i++) order[i].gridIndex = i;
    }
}
