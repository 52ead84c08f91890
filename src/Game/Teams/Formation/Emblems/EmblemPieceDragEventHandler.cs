using System.Numerics;
using R3;

namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

/// Tells all who show crests of the one that the player is dragging.
public static class EmblemPieceDragEventHandler
{
    public sealed record DragEventArg(Model.Master.Emblem Emblem, Vector2 CurrentPos, bool FromOrderView)
    {
        /// It was never let go: everything stays as it was.
        public bool Cancelled { get; init; }

        /// Taken with a click, and let go with the next one.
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

    // A cancelled drag goes on under the pointer, but nobody hears of it.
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

    /// The crest that follows the pointer although no button is held.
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
