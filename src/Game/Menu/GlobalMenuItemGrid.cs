using System.Numerics;

namespace Quorvin.Scene;

/// The cards of the menu, in the player's order.
public sealed class GlobalMenuItemGrid : Component
{
    const int RowLength = 7;

    /// The titles of the rows, which only apply to the default order.
    [Layout] readonly SceneObject groups = null!;

    List<MenuGridElement> MenuGridElements => field ??= Object.AllInChildren<MenuGridElement>(inactive: true);

    /// Lies in front of all cards.
    [Layout] public SceneObject DragLayer { get; private set; } = null!;

    /// Passes the name of a place, and whether to show it.
    public Action<string, bool>? Ticked { get; set; }

    /// False when the window has lost the pointer: then no card is moved.
    public Action<bool>? Dropped { get; set; }

    public void Show(GlobalMenuCustomSettingCollection settings, bool arranging)
    {
        groups.Active = settings.CompareGridPanelPosition(Player.GlobalMenuCustom.DefaultSetting);
        bool inRows = groups.Active && !arranging;
        foreach (var setting in settings.globalMenuCustomSettings
            .OrderBy(setting => inRows ? setting.gridIndex / RowLength : 0)
            .ThenBy(setting => inRows ? MenuGridElements.Find(element => element.Object.Name == setting.gridName)?.Delay : null)
            .ThenBy(setting => setting.gridIndex))
        {
            if (MenuGridElements.Find(element => element.Object.Name == setting.gridName) is not { } element) continue;
            element.Object.SiblingIndex = int.MaxValue;
            element.Show(setting.gridState, arranging);
            element.PutOff(inRows && element.Delay == MenuGridElement.Wait.Long);
        }
    }

    /// Moves the cards from their current positions to the new ones.
    /// <param name="held">Follows the pointer instead.</param>
    public void Glide(Action change, MenuGridElement? held = null)
    {
        var moving = MenuGridElements.Where(element => element != held && element.Object.Active).Select(element => (element, element.CardPosition)).ToList();
        change();
        World.Arranger.Rebuild(Object);
        foreach (var (element, place) in moving) element.GlideFrom(place);
    }

    /// The dragged card takes the place of the one below it.
    public void MakeWay(MenuGridElement held, Vector2 pointer)
    {
        var under = MenuGridElements.Find(element => element != held && element.Object.Active
            && element.Rect.ShareAt(pointer) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 });
        if (under != null) Glide(() => held.Object.SiblingIndex = under.Object.SiblingIndex, held);
    }

    public void LetGo() => MenuGridElements.ForEach(element => element.LetGo());

    public void WriteOrder(GlobalMenuCustomSettingCollection settings)
    {
        foreach (var setting in settings.globalMenuCustomSettings)
            if (MenuGridElements.Find(element => element.Object.Name == setting.gridName) is { } element) setting.gridIndex = element.Object.SiblingIndex;
    }
}
