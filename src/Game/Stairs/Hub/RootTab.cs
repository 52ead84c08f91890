using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// Chooses between the chapters, the festivals and the other ways to play.
public sealed class RootTab : Component
{
    [Layout] readonly ToggleButton mainButton = null!, limitedButton = null!;
    [Layout] readonly SceneObject mainNewBalloon = null!, limitedNewBalloon = null!;

    (RootViewMode View, ToggleButton Button)[] Tabs => [(RootViewMode.Chapter, mainButton), (RootViewMode.Limited, limitedButton)];

    public RootViewMode CurrentTab { get; private set; }
    public Action<RootViewMode>? OnTabChanged { get; set; }

    protected override void OnCreated()
    {
        foreach (var (view, button) in Tabs) button.Set(_ => ChangeTab(view));
        ShowInitialActiveTab(CurrentTab);
    }

    protected override void OnFrame() => TabKeys.Follow(() => [.. Tabs.Select(tab => tab.Button.CheckButtonOff)], () => Array.FindIndex(Tabs, tab => tab.View == CurrentTab));

    /// Without telling anybody.
    public void ShowInitialActiveTab(RootViewMode initialTab)
    {
        CurrentTab = initialTab;
        foreach (var (view, button) in Tabs)
        {
            button.SetState(view == initialTab);
            button.ToggleDisabled = view == initialTab;
        }
    }

    public void ChangeTab(RootViewMode nextTab)
    {
        if (nextTab == CurrentTab) return;
        ShowInitialActiveTab(nextTab);
        OnTabChanged?.Invoke(nextTab);
    }

    /// Something new waits there, or something that can still be won today.
    public void SetBalloons(bool main, bool limited) => (mainNewBalloon.Active, limitedNewBalloon.Active) = (main, limited);
}
