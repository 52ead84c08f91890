using System.Numerics;

namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

/// Finds the place on the ring that is nearest to the dragged crest.
public static class EmblemPieceDropLogic
{
    const float DropSlotDistDiffThreshold = 60;

    static readonly PerWorld<Func<List<Vector2>>?> SlotPoints = new(() => null);

    /// The screen positions of the places.
    public static Func<List<Vector2>>? GetSlotPointPosList { get => SlotPoints.Value; set => SlotPoints.Value = value; }

    /// The center of the covered places, for each rotation.
    public static List<Vector2> GetCandidateSlotPosList(List<int> pivotPieceIdxList)
    {
        var points = GetSlotPointPosList?.Invoke() ?? [];
        return [.. points.Select((_, turn) =>
            pivotPieceIdxList.Aggregate(Vector2.Zero, (sum, slot) => sum + points[(turn + slot) % points.Count]) / pivotPieceIdxList.Count)];
    }

    /// The rotation, or -1 away from the ring.
    public static int GetDropSlotIdx(Vector2 pivotPos, List<int> pivotPieceIdxList)
    {
        var (turn, nearest) = GetCandidateSlotPosList(pivotPieceIdxList).Index()
            .Select(candidate => (candidate.Index, Distance: Vector2.Distance(candidate.Item, pivotPos)))
            .DefaultIfEmpty((Index: -1, Distance: float.MaxValue)).MinBy(candidate => candidate.Distance);
        return nearest <= DropSlotDistDiffThreshold ? turn : -1;
    }
}
