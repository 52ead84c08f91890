/*
 * Glides the content to a row's position and then reports the row. Move stores both ends of the
 * way, OnFrame advances the time, and Glide places the content and finishes the move. The end of a
 * drag starts the same glide, with isEndDragMove carrying that fact to OnSelect.
 */
using System.Numerics;
using R3;

namespace Quorvin.GUI;

/// Lets a pooled list come to rest with a whole row at its start, and tells which.
public sealed class ScrollListPoolSwipeSelect : Component, IPointerDrag
{
    readonly Subject<(int Index, bool EndDrag)> onSelect = new();
    Vector2 initializePosition, destPosition;
    float currentPageTransitionTime;
    bool isRunningSwipeAnimation, isEndDragMove;

    [Layout] readonly Curve easingCurve = Ease.OutQuad;
    [Layout] readonly float pageTransitionTime = 0.2f;

    ScrollListPool ListPool => field ??= Get<ScrollListPool>()!;
    ScrollView ScrollView => field ??= Get<ScrollView>()!;

    /// The row at the start, and whether a drag led there.
    public Observable<(int Index, bool EndDrag)> OnSelect => onSelect;

    public void Move(int index, bool nonDelay)
    {
        ScrollView.StopMovement();
        (initializePosition, destPosition) = (ScrollView.Content!.Position, ListPool.GetItemPosition(index));
        // Without delay the time starts at its end, so the call to Glide below lands and reports
        // at once.
        currentPageTransitionTime = nonDelay ? pageTransitionTime : 0;
        isRunningSwipeAnimation = true;
        if (nonDelay) Glide();
    }

    protected override void OnFrame()
    {
        if (!isRunningSwipeAnimation) return;
        currentPageTransitionTime = Math.Min(currentPageTransitionTime + World.Delta, pageTransitionTime);
        Glide();
    }

    void Glide()
    {
        float share = pageTransitionTime > 0 ? currentPageTransitionTime / pageTransitionTime : 1;
        ScrollView.Content!.Position = share < 1 ? Vector2.Lerp(initializePosition, destPosition, Math.Clamp(easingCurve.At(share), 0, 1)) : destPosition;
        ScrollView.StopMovement();
        if (share < 1) return;
        bool endDrag = isEndDragMove;
        isRunningSwipeAnimation = isEndDragMove = false;
        // Recomputes CurrentStartIndex from the final position, so that the reported row is the
        // one at rest.
        ListPool.UpdateContent();
        onSelect.OnNext((ListPool.CurrentStartIndex, endDrag));
    }

    /// <summary>
    /// Taking hold of the list abandons a glide, which then reports nothing.
    /// </summary>
    public void OnDragStarted(PointerEvent e) => isRunningSwipeAnimation = false;
    public void OnDragged(PointerEvent e) { }

    public void OnDragEnded(PointerEvent e)
    {
        isEndDragMove = true;
        // The start index is rounded down: with a unit of 100, a list released at 270 returns to
        // row 2 at 200.
        Move(ListPool.CurrentStartIndex, false);
    }

    protected override void OnDestroyed() => onSelect.Dispose();
}
