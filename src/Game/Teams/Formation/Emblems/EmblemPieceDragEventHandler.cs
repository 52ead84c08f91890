using System.Numerics;
using R3;

namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

/// Informs all views with crests about the one that is being dragged.
public static class EmblemPieceDragEventHandler
{
    public sealed record DragEventArg(Model.Master.Emblem Emblem, Vector2 CurrentPos, bool FromOrderView)
    {
        /// The drag was canceled without a drop, and nothing changes.
        public bool Cancelled { get; init; }

        /// Picked up with a click, and dropped with the next one.
        public bool ByClick { get; init; }
    }

    sealed class State
    {
        public readonly Subject<DragEventArg> Start = new(), Update = new(), End = new();
        public DragEventArg? Current;
    }

    static readonly PerWorld<State> Drags = new(() => new());

    public static Observable<DragEventArg> OnStartDrag => Drags.Value.Start;
    public static Observable<DragEventArg> OnUpdateDrag => Drags.Value.Update;
    public static Observable<DragEventArg> OnEndDrag => Drags.Value.End;

    public static void StartDrag(DragEventArg arg)
    {
        CancelDrag();
        Drags.Value.Start.OnNext(Drags.Value.Current = arg);
    }

    // After a cancellation, the pointer's further movements are ignored.
    public static void UpdateDrag(DragEventArg arg)
    {
        if (Drags.Value.Current != null) Drags.Value.Update.OnNext(Drags.Value.Current = arg);
    }

    public static void EndDrag(DragEventArg arg)
    {
        if (Drags.Value.Current == null) return;
        Drags.Value.Current = null;
        Drags.Value.End.OnNext(arg);
    }

    /// The crest that follows the pointer without a pressed button.
    public static DragEventArg? InHand => Drags.Value.Current is { ByClick: true } crest ? crest : null;

    public static void PutDown(Vector2 position)
    {
        if (InHand is not { } crest) return;
        UpdateDrag(crest with { CurrentPos = position });
        EndDrag(crest with { CurrentPos = position });
    }

    /// False when nothing was being dragged.
    public static bool CancelDrag()
    {
        if (Drags.Value.Current is not { } arg) return false;
        EndDrag(arg with { Cancelled = true });
        return true;
    }
}
