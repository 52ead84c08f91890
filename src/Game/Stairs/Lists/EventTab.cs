/*
 * Filters festivals by kind. A press selects the tab and raises OnEventTabChange, and the owner
 * then rebuilds its list with Includes. A tab's position in the list is also its EventTabMode
 * value.
 */
using Quorvin.Model.OrivelleStairs;
using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// Switches between the kinds of festivals. Hidden when there is only one.
public sealed class EventTab : Component
{
    // In the order of EventTabMode.
    [Layout] readonly List<ToggleButton> tabs = [];
    /// <summary>
    /// In the same order as the tabs.
    /// </summary>
    [Layout] readonly List<SceneObject> balloons = [];

    public EventTabMode CurrentTab { get; private set; }
    public Action? OnEventTabChange { get; set; }

    protected override void OnCreated()
    {
        // All is always in the set, so more than 2 means at least two other kinds. With All and
        // one kind the count is 2 and the tabs are hidden.
        var kinds = Master.OrivelleStairsChapter.Select(chapter => chapter.eventTabCategory).Append((int)EventTabMode.All).ToHashSet();
        Object.Active = kinds.Count > 2;
        foreach (var (mode, tab) in tabs.Index())
        {
            tab.Object.Active = kinds.Contains(mode);
            tab.Set(_ => ChangeTab((EventTabMode)mode));
        }
        ShowTab(CurrentTab);
    }

    /// Selects the tab without raising an event.
    public void ShowTab(EventTabMode tab)
    {
        CurrentTab = tab;
        foreach (var (mode, button) in tabs.Index())
        {
            button.SetState(mode == (int)tab);
            button.ToggleDisabled = mode == (int)tab;
        }
    }

    void ChangeTab(EventTabMode next)
    {
        if (next == CurrentTab) return;
        // CurrentTab has to change before the event, because the listener filters by it.
        ShowTab(next);
        OnEventTabChange?.Invoke();
    }

    public bool Includes(Chapter chapter) => Includes(CurrentTab, chapter);

    /// <summary>
    /// A chapter without a master row appears only under All.
    /// </summary>
    static bool Includes(EventTabMode tab, Chapter chapter) =>
        tab == EventTabMode.All || Master.OrivelleStairsChapter.Get((int)chapter.chapterId)?.eventTabCategory == (int)tab;

    /// Marks the kinds with a festival that hasn't been won today.
    public void SetBalloon(IReadOnlyCollection<Chapter> festivals)
    {
        // The mark on All covers every kind.
        foreach (var (mode, balloon) in balloons.Index())
            balloon.Active = festivals.Any(chapter => chapter.limit is { limitExistence: true, todayWinCount: 0 } && Includes((EventTabMode)mode, chapter));
    }
}
