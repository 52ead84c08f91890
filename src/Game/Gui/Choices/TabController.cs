namespace Quorvin.GUI;

/// A row of tabs, one of which is selected. Q and E select the neighboring tabs.
public sealed class TabController : Component
{
    public sealed class Tab
    {
        [Layout] readonly Button button = null!;

        /// Default to the objects of the button.
        [Layout] readonly SceneObject? onTab, offTab;
        [Layout] readonly SceneObject? tabObject;

        public Button Button => button;
        public Action? OnTabClick { get; set; }
        public bool IsSelected => On.ActiveInTree;

        SceneObject On => onTab ?? button.Object.Find(nameof(onTab))!;
        SceneObject Off => offTab ?? button.Object.Find(nameof(offTab))!;

        internal void Select(bool on)
        {
            (On.Active, Off.Active) = (on, !on);
            tabObject?.Active = on;
            if (on) OnTabClick?.Invoke();
        }
    }

    [Layout] readonly List<Tab> tabList = [];

    public int TabCount => tabList.Count;

    protected override void OnStarted()
    {
        for (int i = 0; i < TabCount; i++)
        {
            int index = i;
            tabList[i].Button.OnOneClick(() => SetTab(index));
        }
        SetTab(Math.Max(0, tabList.FindIndex(tab => tab.IsSelected)));
    }

    protected override void OnFrame() => TabKeys.Follow(() => [.. tabList.Select(tab => tab.Button)], GetActiveTabIndex);

    /// Also runs the tab's action when it is selected already.
    public void SetTab(int index)
    {
        for (int i = 0; i < TabCount; i++) tabList[i].Select(i == index);
    }

    /// The first tab when none is selected.
    public int GetActiveTabIndex()
    {
        int index = tabList.FindIndex(tab => tab.IsSelected);
        if (index >= 0) return index;
        SetTab(0);
        return 0;
    }

    public Button GetTabButton(int index) => tabList[index].Button;
    public void AddTabClickAction(int tabIndex, Action onClick) => tabList[tabIndex].OnTabClick += onClick;
    public void SetTabClickAction(int tabIndex, Action? onClick) => tabList[tabIndex].OnTabClick = onClick;
    public void SetButtonInteractable(int tabIndex, bool on) => tabList[tabIndex].Button.Interactable = on;

    /// Shows only these tabs.
    public void SetTabActive(IEnumerable<int> activeIndex)
    {
        var shown = activeIndex.ToHashSet();
        for (int i = 0; i < TabCount; i++) tabList[i].Button.Object.Active = shown.Contains(i);
    }
}
