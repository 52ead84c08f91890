using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// Chooses between the chapters, the festivals and the other ways to play.
public sealed class RootTab : Component
{
    [Layout] readonly ToggleButton mainButton = null!, limitedButton = null!, rankingButton = null!, leagueButton = null!, competitionButton = null!;
    [Layout] readonly SceneObject mainNewBalloon = null!, limitedNewBalloon = null!, rankingNewBalloon = null!;
    [Layout] readonly SceneObject limitedTodayBalloon = null!, rankingTodayBalloon = null!, leagueTodayBalloon = null!;

    /// On the club's own day.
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
        foreach (var (view, button) in Tabs) button.Set(_ => ChangeTab(view));
        ShowInitialActiveTab(CurrentTab);
    }

    protected override void OnFrame() =>
        TabKeys.Follow(() => [.. Tabs.Select(tab => tab.Button.CheckButtonOff)], () => Array.FindIndex(Tabs, tab => tab.View == CurrentTab));

    /// Those of other modes open with their places.
    public bool IsOpen(RootViewMode view) => Array.Exists(Tabs, tab => tab.View == view && tab.Button.CheckButtonOff.Interactable);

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

    /// Blue is what is new, red what waits to be won or taken.
    public void SetBalloons(Func<RootViewMode, bool> hasNew, Func<RootViewMode, bool> waits, bool clubDay)
    {
        foreach (var day in days) day.Active = clubDay;
        (mainNewBalloon.Active, limitedNewBalloon.Active, rankingNewBalloon.Active) =
            (hasNew(RootViewMode.Chapter), hasNew(RootViewMode.Limited), hasNew(RootViewMode.Ranking));
        (limitedTodayBalloon.Active, rankingTodayBalloon.Active, leagueTodayBalloon.Active) =
            (waits(RootViewMode.Limited), waits(RootViewMode.Ranking), waits(RootViewMode.League));
    }
}
