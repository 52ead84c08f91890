/*
 * Builds a list with a header for each category and a row for each tactic, and keeps one row
 * selected. Show rebuilds it when the number of unlocked nodes has changed and otherwise only
 * refreshes the marks, then slides in and scrolls to the wanted row. The dictionary and the header
 * list hold the copied objects, and Clear uses them to destroy what Init made. Taps and the detail
 * button leave through the two callbacks, which the owner sets.
 */
using System.Collections;
using System.Numerics;
using Quorvin.Model.Master;
using SkiaSharp;

namespace Quorvin.Scene.TacticsTree;

/// All tactics of the board by category. A tap scrolls the board to the tactic.
public sealed class TacticsListOverlay : TacticsOverlay
{
    readonly Dictionary<int, TacticsListElement> elementsCacheByNodeId = [];
    readonly List<TacticsListHeaderElement> headersCache = [];
    TacticsListElement? currentSelected;
    bool initialized;
    /// <summary>
    /// The number of unlocked nodes at the last Init. Show compares it with the current number to
    /// see whether the rows are out of date.
    /// </summary>
    int lastUnlockedCount;

    [Layout] readonly Button openDetailButton = null!;
    [Layout] readonly SceneObject detailNotInteractable = null!, listElementPrefab = null!, listHeaderElementPrefab = null!, scrollContent = null!;
    [Layout] readonly ScrollView scrollRect = null!;

    public Action<int>? OnOpenDetailCallback { get; set; }
    public Action<int>? OnClickElementCallback { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        openDetailButton.OnOneClick(() =>
        {
            if (currentSelected is { NodeId: >= 0 } selected) OnOpenDetailCallback?.Invoke(selected.NodeId);
        });
        Watch(() => currentSelected is { NodeId: > 0 }, selected => (openDetailButton.Object.Active, detailNotInteractable.Active) = (selected, !selected));
    }

    /// <param name="focusedNodeId">The node that is selected and visible, or 0.</param>
    public void Show(int focusedNodeId)
    {
        if (!initialized || lastUnlockedCount != TacticsCommon.UnlockedNodeIds.Count) Init();
        else Refresh();
        SlideIn();
        if (focusedNodeId > 0) Run(AutoScrollToFocusedElement(focusedNodeId));
    }

    public void Init()
    {
        // Removes the old rows first, so that Init can run again without doubling them. It also
        // resets initialized, so if there is no board, the next Show tries again.
        Clear();
        if (TacticsCommon.GetTacticsDataBase() is not { } database) return;
        var (light, dark) = (database.GetHeaderColorSetting(), database.GetHeaderDarkColorSetting());
        // GroupBy keeps the order of its input, so sorting by priority first leaves the highest on
        // top within each category. Removing duplicate ids matters too: a second row for an id
        // would replace the first in the dictionary, and Clear could no longer destroy that one.
        var categories = database.graphNodes.Select(node => Master.TacticNode.GetByNodeId(node.id)).OfType<TacticNode>().DistinctBy(node => node.id)
            .OrderByDescending(node => node.priority).GroupBy(node => node.categoryId).OrderBy(nodes => nodes.Key);
        foreach (var category in categories)
        {
            var header = listHeaderElementPrefab.Copy<TacticsListHeaderElement>(scrollContent);
            var colors = new Fill([Theme.Color(light[category.Key]), Theme.Color(dark[category.Key])]);
            header.Init(new(Master.TacticNodeCategory.Get(category.Key)?.name ?? "", colors));
            headersCache.Add(header);
            // Rows alternate in color and start again in each category: row 0 is dark, row 1
            // light, row 2 dark.
            foreach (var (i, node) in category.Index()) AddElement(database, node, Theme.Color((i % 2 == 0 ? dark : light)[category.Key]), colors);
        }
        (initialized, lastUnlockedCount) = (true, TacticsCommon.UnlockedNodeIds.Count);
    }

    void AddElement(TacticsDataBase database, TacticNode node, SKColor back, Fill cell)
    {
        // GetTacticsDataBase has already dropped the nodes whose tactic is unknown, so this one
        // exists.
        var tactic = Master.Tactic.Get(node.tacticId)!;
        var element = elementsCacheByNodeId[node.id] = listElementPrefab.Copy<TacticsListElement>(scrollContent);
        element.Init(new()
        {
            nodeId = node.id,
            icon = TacticsCommon.IconOf(database, node),
            name = tactic.title,
            level = tactic.level,
            learned = TacticsCommon.IsUnlocked(node.id),
            bgColor = back,
            cellColor = cell,
            onSelected = OnSelectedElement,
        });
    }

    public void Refresh()
    {
        // This only adds marks. An unlocked node without a row is passed over.
        foreach (int id in TacticsCommon.UnlockedNodeIds) elementsCacheByNodeId.GetValueOrDefault(id)?.SetLearned(true);
    }

    public void Clear()
    {
        foreach (var element in elementsCacheByNodeId.Values) element.Object.Destroy();
        foreach (var header in headersCache) header.Object.Destroy();
        elementsCacheByNodeId.Clear();
        headersCache.Clear();
        (currentSelected, initialized, lastUnlockedCount) = (null, false, 0);
    }

    // The rows have their positions only after the next layout.
    IEnumerator AutoScrollToFocusedElement(int id)
    {
        yield return null;
        if (!elementsCacheByNodeId.TryGetValue(id, out var element)) yield break;
        var row = element.Rect;
        float content = scrollRect.Content!.Height, view = scrollRect.Viewport!.Height;
        if (content < view) yield break;
        // The middle of the row in the content's coordinates. The term with the pivot leads from
        // the row's pivot to its center, wherever the pivot lies.
        float middle = scrollRect.Content.ToLocal(row.ToScreen(row.Size * (new Vector2(0.5f) - row.Pivot))).Y;
        // Puts the row in the middle of the view, where 1 is the top of the list and 0 the bottom.
        // With a content of 1000, its pivot at 1, a view of 400 and a row at -300, this gives
        // (1000 - 300 - 200) / 600, about 0.83. A row at -50 would give 1.25, which is cut to 1.
        scrollRect.NormalizedPosition = new(0, Math.Clamp((content * scrollRect.Content.Pivot.Y + middle - view / 2) / (content - view), 0, 1));
        // Selects without calling OnClickElementCallback, which only a tap on a row does.
        SetCurrentSelectedElement(id);
    }

    public void SetCurrentSelectedElement(int id)
    {
        // An id without a row keeps the earlier selection.
        if (!elementsCacheByNodeId.TryGetValue(id, out var element)) return;
        currentSelected?.SetSelected(false);
        currentSelected = element;
        element.SetSelected(true);
    }

    public void OnSelectedElement(int id)
    {
        SetCurrentSelectedElement(id);
        OnClickElementCallback?.Invoke(id);
    }
}
