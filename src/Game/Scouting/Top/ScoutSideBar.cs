using System.Numerics;
using R3;

namespace Quorvin.Scene;

/// All scoutings, one above the other. While the list moves from its upper end to its lower one, the choice goes from the first to the last.
public sealed class ScoutSideBar : SwipePageViewControllerVertical
{
    const float Margin = 6; // leaves room for the frame of the chosen one
    const float LeastStep = 1.2f; // how far even a short list moves from one choice to the next; more would cut off the first of five
    const float Sliver = 20; // as much of a row may be cut off before a button says that there is more
    const float MarkHeight = 30; // of the mark in the corner of a row

    readonly List<ScoutSideBarElement> scoutSideBarElements = [];
    ScoutSideBarElement? currentSideBarElement;

    [Layout] readonly ScoutSideBarElement element = null!;

    /// Nothing else would tell that there are others out of sight.
    [Layout] readonly Button upButton = null!, downButton = null!;
    [Layout] readonly SceneObject upMark = null!, downMark = null!;

    public Action<Gacha>? OnSelectedScoutChange { get; set; }

    int Steps => Math.Max(1, scoutSideBarElements.Count - 1);

    float RowHeight => CachedGrid is { } grid ? grid.Cell.Y + grid.Gap.Y : 0;

    /// How much of the list is out of sight.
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
        // The mark that has led here counts what costs nothing.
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
