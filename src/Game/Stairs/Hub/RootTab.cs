/*
 * Keeps one tab selected and reports changes to the scene. A press or a call to ChangeTab updates
 * the buttons through ShowInitialActiveTab and then raises OnTabChanged. The scene answers by
 * changing its view and calling SetBalloons, for which it supplies the conditions.
 */
using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// Switches between the chapters, the festivals and the other modes.
public sealed class RootTab : Component
{
    [Layout] readonly ToggleButton mainButton = null!, limitedButton = null!, rankingButton = null!, leagueButton = null!, competitionButton = null!;
    [Layout] readonly SceneObject mainNewBalloon = null!, limitedNewBalloon = null!, rankingNewBalloon = null!;
    [Layout] readonly SceneObject limitedTodayBalloon = null!, rankingTodayBalloon = null!, leagueTodayBalloon = null!;

    /// Shown on anniversaries of the club.
    [Layout] readonly SceneObject[] days = [];

    (RootViewMode View, ToggleButton Button)[] Tabs =>
    [
        (RootViewMode.Chapter, mainButton), (RootViewMode.Limited, limitedButton),
        (RootViewMode.Ranking, rankingButton), (RootViewMode.League, leagueButton), (RootViewMode.Competition, competitionButton),
    ];

    public RootViewMode CurrentTab { get; private set; }
    public Action<RootViewMode>? OnTabChanged { get; set; }

    protected override void OnCreated()
    {
        // The handler ignores the button's own state, because ShowInitialActiveTab sets every
        // button from CurrentTab.
        foreach (var (view, button) in Tabs) button.Set(_ => ChangeTab(view));
        ShowInitialActiveTab(CurrentTab);
    }

    /// <summary>
    /// Both functions follow the order of Tabs, so the index of the current tab fits the list of
    /// buttons.
    /// </summary>
    protected override void OnFrame() =>
        TabKeys.Follow(() => [.. Tabs.Select(tab => tab.Button.CheckButtonOff)], () => Array.FindIndex(Tabs, tab => tab.View == CurrentTab));

    /// The tabs of other modes are available when their places are open.
    public bool IsOpen(RootViewMode view) => Array.Exists(Tabs, tab => tab.View == view && tab.Button.CheckButtonOff.Interactable);

    /// Selects the tab without raising an event.
    public void ShowInitialActiveTab(RootViewMode initialTab)
    {
        CurrentTab = initialTab;
        foreach (var (view, button) in Tabs)
        {
            button.SetState(view == initialTab);
            // The selected button can't be toggled, so a second press doesn't switch it off and
            // leave no tab selected.
            button.ToggleDisabled = view == initialTab;
        }
    }

    public void ChangeTab(RootViewMode nextTab)
    {
        if (nextTab == CurrentTab) return;
        // CurrentTab changes before the event, so a handler that reads it gets the new tab.
        ShowInitialActiveTab(nextTab);
        OnTabChanged?.Invoke(nextTab);
    }

    /// New things are blue; red marks what can be won or claimed.
    public void SetBalloons(Func<RootViewMode, bool> hasNew, Func<RootViewMode, bool> waits, bool clubDay)
    {
        // League and competition have no mark for new things, so hasNew is asked for three tabs
        // only.
        foreach (var day in days) day.Active = clubDay;
        (mainNewBalloon.Active, limitedNewBalloon.Active, rankingNewBalloon.Active) =
            (hasNew(RootViewMode.Chapter), hasNew(RootViewMode.Limited), hasNew(RootViewMode.Ranking));
        (limitedTodayBalloon.Active, rankingTodayBalloon.Active, leagueTodayBalloon.Active) =
            (waits(RootViewMode.Limited), waits(RootViewMode.Ranking), waits(RootViewMode.League));
    }
}
