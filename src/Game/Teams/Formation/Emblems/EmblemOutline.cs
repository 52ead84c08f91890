using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The shapes of places on the ring, relative to its center: a wedge for adjacent ones. Where a
/// crest leaves out a place, a thin arc on the inner rim connects the parts.
static class EmblemOutline
{
    public const float Middle = 178;

    const float Outer = 222, Inner = 134, BridgeInner = 110, BridgeOuter = 121, Corner = 6, Edge = 4;

    static float Step => 360f / SharedConstants.I.emblem.positionSlot;

    /// The center of a place; y points upwards.
    public static Vector2 PointOf(float slot)
    {
        var (sin, cos) = MathF.SinCos(slot * Step * MathF.PI / 180);
        return Middle * new Vector2(sin, cos);
    }

    public static List<int> SlotsOf(int places) => [.. Enumerable.Range(0, SharedConstants.I.emblem.positionSlot).Where(slot => (places >> slot & 1) == 1)];

    /// A shape rotated by this many places.
    public static SKPath Of(int shape, int turn)
    {
        var slots = SlotsOf(shape);
        bool bridged = slots.Count <= slots[^1];
        using var wedges = new SKPathBuilder();
        for (int i = 0; i < slots.Count; i++)
        {
            int first = slots[i];
            while (i + 1 < slots.Count && slots[i + 1] == slots[i] + 1) i++;
            Sector(wedges, first + turn - 0.5f, slots[i] + turn + 0.5f, bridged ? BridgeInner + Corner : Inner + Corner, Outer - Corner, Edge + Corner);
        }
        using var sharp = wedges.Detach();
        using var round = new SKPaint { IsStroke = true, StrokeWidth = 2 * Corner, StrokeJoin = SKStrokeJoin.Round };
        using var rim = round.GetFillPath(sharp)!;
        var outline = sharp.Op(rim, SKPathOp.Union)!;
        if (bridged)
        {
            using var arc = new SKPathBuilder();
            Sector(arc, slots[0] + turn, slots[^1] + turn, BridgeInner, BridgeOuter, 0);
            using var band = arc.Detach();
            using var apart = outline;
            outline = apart.Op(band, SKPathOp.Union)!;
        }
        _ = outline.Bounds;     // computed now, because this isn't thread-safe on first use
        return outline;
    }

    // Its sides keep a constant distance from the border between two places.
    static void Sector(SKPathBuilder path, float from, float to, float inner, float outer, float apart)
    {
        float start = from * Step - 90, sweep = (to - from) * Step, atOuter = Lean(apart, outer), atInner = Lean(apart, inner);
        path.ArcTo(new(-outer, -outer, outer, outer), start + atOuter, sweep - 2 * atOuter, true);
        path.ArcTo(new(-inner, -inner, inner, inner), start + sweep - atInner, 2 * atInner - sweep, false);
        path.Close();
    }

    static float Lean(float apart, float radius) => MathF.Asin(apart / radius) * 180 / MathF.PI;
}
