using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// The tabs above the list of candidates. Dragging a girl over a tab selects it.
public sealed class OrderReplaceTabController : Component
{
    /// The tab for all girls.
    public const int LastTab = (int)ActiveTabNormalCategory.All;

    [Layout] readonly List<ActiveTab> tabs = [];

    public ActiveTabMode CurrentTabMode { get; private set; }
    public Action? OnTabChange { get; set; }
    public ReplaceTabInformation CurrentInfo => new(CurrentTabMode, GetActiveTabIndex());

    protected override void OnCreated()
    {
        foreach (var (index, tab) in tabs.Index())
        {
            tab.Button.OnOneClick(() => ChangeTab(index));
            tab.Object.GetOrAdd<DragDropUnitPointerEnterReceiver>().OnPointerEnter = dragged =>
            {
                if (dragged.ComesFromOrder) ChangeTab(index);
            };
        }
        SetTab(LastTab);
    }

    protected override void OnFrame() => TabKeys.Follow(() => [.. tabs.Select(tab => tab.Button)], GetActiveTabIndex);

    public int GetActiveTabIndex() => tabs.FindIndex(tab => tab.IsTabOn);

    public void SetTab(int index)
    {
        foreach (var (i, tab) in tabs.Index()) tab.SetTab(i == index);
    }

    public void ChangeTab(int index)
    {
        SetTab(index);
        OnTabChange?.Invoke();
    }

    /// Updates the tabs for the place to fill. The bench has no tabs of its own.
    public void ChangeMode()
    {
        CurrentTabMode = Position.GetGroup(this.Draft.ReplacePosition) == Position.Group.None ? ActiveTabMode.Normal : ActiveTabMode.Suitability;
        foreach (var tab in tabs) tab.ChangeMode(CurrentTabMode);
    }
}
