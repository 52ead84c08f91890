using System.Numerics;

namespace Quorvin.GUI;

/// Shows one cell at a time and slides from page to page: after a drag, on request or automatically.
public abstract class SwipePageBase : GridViewController, IPointerDrag
{
    const int FreshMove = 2;        // number of frames after which the pointer counts as resting

    float pageTransitionElapsed, autoTransitionElapsed;
    Vector2 initialPosition, destPosition, currentViewRect, lastMove;
    long lastMoved;
    int nextPageIndex, pageIndex, reported;
    PointerEvent? currentEventData;

    [Layout] readonly Curve easingCurve = Ease.OutQuad;
    [Layout] readonly float pageTransitionTime = 0.2f;

    /// The distance between two pointer events that counts as a flick.
    [Layout] readonly float pageChangeThreshold = 5;
    [Layout] readonly float autoSwipeTime = 5;
    [Layout] public bool autoSwipePage { get; set; }

    /// The last page is followed by the first.
    [Layout] public bool IsSwipeEdge { get; set; }

    public Action? onBeginDrag { get; set; }
    public Action? onAnimationEnd { get; set; }

    /// Runs at the start of a slide, while <see cref="Page"/> changes at its end.
    public Action<int>? onChangePage { get; set; }

    public bool IsAnimating { get; private set; }
    public bool IsDragging => currentEventData != null;
    public virtual int TotalPageCount => NodesCount;

    /// The distance from one page to the next, in the direction in which the content moves.
    protected abstract Vector2 PageStep { get; }

    /// Also reports slides that return to the same page. Otherwise only those that end on another page than last reported.
    protected abstract bool ReportsReturn { get; }

    public int Page
    {
        get => pageIndex;
        set
        {
            if (TotalPageCount <= 0) return;
            int last = TotalPageCount - 1;
            int page = value < 0 ? (IsSwipeEdge ? last : 0) : value > last ? (IsSwipeEdge ? 0 : last) : value;
            if (page != pageIndex) Report(page);
            SetPage(page);
        }
    }

    void Report(int page)
    {
        reported = page;
        onChangePage?.Invoke(page);
    }

    // The position of a page. It changes only in the paging direction.
    Vector2 PlaceOf(int page) => PageStep.X != 0 ? Content!.Position with { X = PageStep.X * page } : Content!.Position with { Y = PageStep.Y * page };

    public void SetPage(int pageNo)
    {
        ClampPage();
        nextPageIndex = pageNo;
        (initialPosition, destPosition, pageTransitionElapsed) = (Content!.Position, PlaceOf(pageNo), 0);
        IsAnimating = true;
    }

    public virtual void WarpTo(int pageNo)
    {
        ClampPage();
        nextPageIndex = pageIndex = reported = pageNo;
        IsAnimating = false;
        Content!.Position = PlaceOf(pageNo);
    }

    void ClampPage() => pageIndex = Math.Clamp(pageIndex, 0, Math.Max(0, TotalPageCount - 1));

    protected override void OnCreated()
    {
        CachedScrollRect.Ends = ScrollEnds.Clamped;
        // Anchors the content so that the first page is at position 0.
        Content!.AnchorAt(CachedScrollRect.Horizontal ? new(0, 0.5f) : new(0.5f, 1));
        Content.Position = Vector2.Zero;
        World.Paused += OnPaused;
    }

    protected override void OnDestroyed() => World.Paused -= OnPaused;

    void OnPaused(bool paused)
    {
        if (paused) CancelDrag();
    }

    void CancelDrag()
    {
        if (currentEventData == null) return;
        currentEventData.Dragged = null;
        currentEventData = null;
        SetPage(pageIndex);
    }

    protected override void OnDisabled() => CancelDrag();

    public override void UpdateView() => UpdateViewPadding();

    /// Centers a cell in the view.
    protected virtual void UpdateViewPadding()
    {
        currentViewRect = Rect.Size;
        if (CachedGrid is not { } grid) return;
        float x = MathF.Round((currentViewRect.X - grid.Cell.X) / 2), y = MathF.Round((currentViewRect.Y - grid.Cell.Y) / 2);
        grid.Padding = new(x, y, x, y);
    }

    protected override void OnFrame()
    {
        if (Rect.Size != currentViewRect) UpdateView();
        if (!autoSwipePage || TotalPageCount <= 0 || autoSwipeTime <= 0 || IsDragging)
        {
            autoTransitionElapsed = 0;
            return;
        }
        autoTransitionElapsed += World.Delta;
        if (autoTransitionElapsed <= autoSwipeTime) return;
        autoTransitionElapsed = 0;
        Page = (pageIndex + 1) % TotalPageCount;
    }

    protected override void OnLateFrame()
    {
        if (!IsAnimating) return;
        pageTransitionElapsed += World.Delta;
        if (pageTransitionElapsed <= pageTransitionTime)
        {
            Content!.Position = Vector2.Lerp(initialPosition, destPosition, easingCurve.At(pageTransitionElapsed / pageTransitionTime));
            return;
        }
        Content!.Position = destPosition;
        if (ReportsReturn ? nextPageIndex == pageIndex : nextPageIndex != reported) Report(nextPageIndex);
        EndGlide();
        pageIndex = nextPageIndex;
    }

    void EndGlide()
    {
        if (!IsAnimating) return;
        IsAnimating = false;
        onAnimationEnd?.Invoke();
    }

    public void OnDragStarted(PointerEvent e)
    {
        currentEventData = e;
        EndGlide();
        onBeginDrag?.Invoke();
    }

    public void OnDragged(PointerEvent e) => (lastMove, lastMoved) = (e.Delta, World.Frame);

    public void OnDragEnded(PointerEvent e)
    {
        if (!IsDragging) return;
        currentEventData = null;
        CachedScrollRect.StopMovement();
        if (TotalPageCount <= 0) return;
        var (step, move) = (PageStep, World.Frame - lastMoved <= FreshMove ? lastMove : Vector2.Zero);
        var way = Vector2.Normalize(step);
        int page = (int)MathF.Round(Vector2.Dot(Content!.Position, way) / step.Length());
        float along = Vector2.Dot(move, way), across = MathF.Abs(Vector2.Dot(move, new(way.Y, way.X)));
        if (MathF.Abs(along) > pageChangeThreshold && MathF.Abs(along) >= across) page += MathF.Sign(along);
        Content.Position += way * along;
        Page = page;
    }
}
