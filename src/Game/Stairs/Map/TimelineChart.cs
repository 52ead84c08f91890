using System.Numerics;

namespace Quorvin.Scene.Stair;

/// A long strip that moves horizontally: by dragging, with the wheel, and automatically. It reports which of four sections is in view.
public sealed class TimelineChart : Component, IPointerDrag, IPointerWheel
{
    // Automatic movements are computed in steps of this length, independent of the frame rate.
    const float StepsPerSecond = 60, DampingDenominator = 30, WheelPush = 530;

    // Prizes and fees stand out over the side of a stop.
    const float Overhang = 32;

    // Units in a step. Slower, nobody sees it move.
    const float Slowest = 0.01f;

    Tween? autoMove;
    Action? onAutoMoveCompleted;
    int currentBoundaryIndex;
    float xMoveVector;
    float draggedInFrame, preDeltaX;
    bool dragging, inDamping, returning;

    [Layout] readonly Curve autoMoveEasingCurve = Ease.InOutSine;
    [Layout] readonly Rect scrollContent = null!;

    /// The part of the screen that is free of panels.
    [Layout] readonly Rect uiParentRect = null!;

    [Layout] readonly bool useInertia = true;
    [Layout] readonly float dampingFactor = 0.9f, flickFactor = 1;
    [Layout] readonly float bgFadeTime = 0.5f;

    public float MinPosition { get; private set; }
    public IReadOnlyList<float> Boundaries { get; private set; } = [];
    public bool InAutoMoving { get; private set; }
    public bool PreventInput { get; set; }
    public BackgroundTransition? BgTransition { get; set; }

    /// How far the strip has moved to the left.
    public float Offset => -scrollContent.Position.X;

    public event Action<int>? OnBoundaryChangedEvents;

    protected override void OnCreated() => scrollContent.Scrolls = true;

    public void Set(float minPosition, int firstBoundaryIndex, IReadOnlyList<float> bgBoundaries)
    {
        (MinPosition, Boundaries) = (minPosition, bgBoundaries);
        currentBoundaryIndex = firstBoundaryIndex;
        Report(firstBoundaryIndex);
    }

    public void ResetPosition()
    {
        FinishAutoMove();
        StopGliding();
        MoveTo(0);
    }

    public void AutoMoveToCenter(Rect? focusTransform, float duration, Action? onCompleted = null) => AutoMove(focusTransform, 0.5f, duration, onCompleted);

    public void AutoMoveToLeft(Rect? focusTransform, float duration, Action? onCompleted = null) => AutoMove(focusTransform, 0, duration, onCompleted);

    /// Moves only when a panel or the edge hides a part of it, or of what hangs there.
    public void BringIntoSight(Rect? focusTransform, float duration)
    {
        if (focusTransform != null
            && (AtShare(focusTransform, 0) < AtShare(uiParentRect, 0) || AtShare(focusTransform, 1) + Overhang > AtShare(uiParentRect, 1)))
            AutoMoveToCenter(focusTransform, duration);
    }

    /// Moves back from beyond its end when no panel needs the space there.
    public void ReturnToEnd(float duration)
    {
        if (scrollContent.Position.X >= MinPosition) return;
        FinishAutoMove();
        AutoMove(MinPosition, duration);
        returning = InAutoMoving;
    }

    // Moves an object to a fraction of the view's width, even beyond the range for dragging.
    void AutoMove(Rect? focus, float share, float duration, Action? onCompleted)
    {
        // Some code may be waiting for the movement that this one replaces.
        FinishAutoMove();
        if (focus is not { Object.Destroyed: false })
        {
            onCompleted?.Invoke();
            return;
        }
        onAutoMoveCompleted = onCompleted;
        AutoMove(scrollContent.Position.X + AtShare(uiParentRect, share) - AtShare(focus, 0.5f), duration);
    }

    void AutoMove(float to, float duration)
    {
        StopGliding();
        InAutoMoving = true;
        if (duration > 0) autoMove = scrollContent.MoveTo(scrollContent.Position with { X = to }, duration).Ease(autoMoveEasingCurve).Then(FinishAutoMove);
        else
        {
            MoveTo(to);
            FinishAutoMove();
        }
    }

    static float AtShare(Rect rect, float share) => rect.ToScreen(rect.Size * (new Vector2(share, 0.5f) - rect.Pivot)).X;

    void FinishAutoMove()
    {
        if (!InAutoMoving) return;
        autoMove?.Kill();
        (InAutoMoving, returning, autoMove) = (false, false, null);
        CheckBoundaries();
        var completed = onAutoMoveCompleted;
        onAutoMoveCompleted = null;
        completed?.Invoke();
    }

    void MoveTo(float x) => scrollContent.Position = scrollContent.Position with { X = x };

    // A strip that is narrower than its view stays at its beginning. If an automatic movement has passed the end, dragging doesn't make it jump back.
    void Drag(float by) => MoveTo(Math.Min(Math.Max(scrollContent.Position.X + by, Math.Min(MinPosition, scrollContent.Position.X)), 0));

    bool Refuses => InAutoMoving || PreventInput;

    public void OnDragReady(PointerEvent e) => StopGliding();

    public void OnDragStarted(PointerEvent e) => (dragging, preDeltaX, draggedInFrame) = (!Refuses, 0, 0);

    public void OnDragged(PointerEvent e)
    {
        if (!dragging || Refuses) return;
        draggedInFrame += e.Delta.X;
        Drag(e.Delta.X);
    }

    public void OnDragEnded(PointerEvent e)
    {
        if (dragging && !Refuses && useInertia) Glide(Math.Abs(draggedInFrame) > Math.Abs(preDeltaX) ? draggedInFrame : preDeltaX);
        dragging = false;
    }

    public void OnWheel(PointerEvent e)
    {
        if (Refuses) return;
        (xMoveVector, inDamping) = (xMoveVector - e.WheelOn * WheelPush, true);
    }

    void Glide(float lastStep) => (xMoveVector, inDamping) = (lastStep * flickFactor * StepsPerSecond, true);

    void StopGliding() => (inDamping, xMoveVector) = (false, 0);

    protected override void OnLateFrame()
    {
        if (dragging) (preDeltaX, draggedInFrame) = (draggedInFrame, 0);
        // Any press stops an automatic movement, even on an object of the strip.
        if (World.Pointer.Down)
        {
            StopGliding();
            if (returning) FinishAutoMove();
        }
        if (inDamping) GlideOn();
    }

    void GlideOn()
    {
        float steps = World.Delta * StepsPerSecond;
        xMoveVector *= MathF.Pow(dampingFactor, steps);
        if (Math.Abs(xMoveVector) < Slowest * DampingDenominator)
        {
            StopGliding();
            return;
        }
        Drag(xMoveVector / DampingDenominator * steps);
        CheckBoundaries();
    }

    protected override void OnDisabled()
    {
        StopGliding();
        dragging = false;
        FinishAutoMove();
    }

    void CheckBoundaries()
    {
        if (Boundaries.Count == 0 || InAutoMoving) return;
        int section = Boundaries.Take(3).Count(boundary => Offset >= boundary);
        if (section != currentBoundaryIndex) Report(section);
    }

    void Report(int section)
    {
        BgTransition?.Transit(currentBoundaryIndex, section, bgFadeTime, leftToRight: section < currentBoundaryIndex);
        currentBoundaryIndex = section;
        OnBoundaryChangedEvents?.Invoke(section);
    }
}
