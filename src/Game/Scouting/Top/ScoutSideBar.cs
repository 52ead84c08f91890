using System.Numerics;
using R3;

namespace Quorvin.Scene;

/// The list of all scoutings. Scrolling from its top to its bottom moves the selection from the first to the last.
public sealed class ScoutSideBar : SwipePageViewControllerVertical
{
    const float Margin = 6; // room for the frame of the selected one
    const float LeastStep = 1.2f; // how far even a short list scrolls per selection; with more, the first of five would be cut off
    const float Sliver = 20; // this much of a row may be hidden before a button indicates that there is more
    const float MarkHeight = 30; // the height of the mark in the corner of a row

    readonly List<ScoutSideBarElement> scoutSideBarElements = [];
    ScoutSideBarElement? currentSideBarElement;

    [Layout] readonly ScoutSideBarElement element = null!;

    /// The buttons are the only sign that there are hidden rows.
    [Layout] readonly Button upButton = null!, downButton = null!;
    [Layout] readonly SceneObject upMark = null!, downMark = null!;

    public Action<Gacha>? OnSelectedScoutChange { get; set; }

    int Steps => Math.Max(1, scoutSideBarElements.Count - 1);

    float RowHeight => CachedGrid is { } grid ? grid.Cell.Y + grid.Gap.Y : 0;

    /// How much of the list is hidden.
    float Hidden => CachedGrid is { } grid ? scoutSideBarElements.Count * RowHeight - grid.Gap.Y + 2 * Margin - Rect.Height : 0;

    protected override Vector2 PageStep => new(0, MathF.Max(LeastStep, Hidden / Steps));

    protected override void OnCreated()
    {
        base.OnCreated();
        Own(CachedScrollRect.Moves.Subscribe(_ => Follow()));
        Own(upButton.Clicks.Subscribe(_ => Page--));
        Own(downButton.Clicks.Subscribe(_ => Page++));
    }

    public void Init(List<Gacha> scouts, int? scoutId)
    {
        DeleteAllNode();
        scoutSideBarElements.Clear();
        currentSideBarElement = null;
        foreach (var (i, scout) in scouts.Index())
        {
            var one = element.Object.Copy<ScoutSideBarElement>(Content!.Object);
            one.SetData(scout);
            one.OnClickAction = _ => Page = i;
            scoutSideBarElements.Add(one);
            AddNode(one.Object);
        }
        UpdateView();
        int wanted = scouts.FindIndex(scout => scout.id == scoutId);
        // The mark on the home screen counts free draws, so the first free one is selected.
        if (wanted < 0) wanted = scoutSideBarElements.FindIndex(row => row.IsMarked);
        if (wanted < 0) wanted = scouts.FindIndex(scout => scout.variations.Exists(way => way.IsDrawPossible));
        WarpTo(Math.Max(0, wanted));
        World.Arranger.Rebuild(Content!.Object);
        Follow();
    }

    protected override void UpdateViewPadding()
    {
        if (CachedGrid is { } grid) grid.Padding = new(Margin, Margin, Margin, Margin + PageStep.Y * Steps - Hidden);
    }

    void Follow()
    {
        if (scoutSideBarElements.Count == 0) return;
        int chosen = Math.Clamp(CurrentNearestPage, 0, scoutSideBarElements.Count - 1);
        var nearest = scoutSideBarElements[chosen];
        if (nearest == currentSideBarElement) return;
        currentSideBarElement?.Selected = false;
        nearest.Selected = true;
        currentSideBarElement = nearest;
        float top = chosen * PageStep.Y, bottom = top + Rect.Height - MarkHeight;
        upButton.Object.Active = top > Sliver;
        downButton.Object.Active = Hidden - top > Sliver;
        upMark.Active = scoutSideBarElements.Index().Any(row => row.Item.IsMarked && row.Index * RowHeight < top);
        downMark.Active = scoutSideBarElements.Index().Any(row => row.Item.IsMarked && row.Index * RowHeight > bottom);
        OnSelectedScoutChange?.Invoke(nearest.Gacha!);
        if (IsDragging) AudioManager.I.PlaySe(Sound.PageStep);
    }
}
