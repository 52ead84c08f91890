using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// A crest on the ring, with an upright icon in the center of its first group of places. Its object has the size of the ring.
public sealed class EmblemPiece : Visual
{
    const float Rim = 4, LiftedRim = 8;

    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    readonly Shadow shadow = Shadow.Parse("card");

    SKPath? outline;
    Fill fill = SKColors.White;

    [Layout] readonly EmblemThumbnail thumbnail = null!;

    public Model.Master.Emblem Emblem { get; private set; } = null!;

    /// The rotation in places.
    public int Slot { get; private set; }

    /// The crest is being dragged over the ring.
    [Layout] public bool Lifted { get; set => Set(ref field, value); }

    /// Over the list, only the icon is visible.
    public bool PieceBaseVisible { get; private set => Set(ref field, value); } = true;

    public List<int> PivotSlotIdxList { get; private set; } = [];

    /// The center of the places that it covers.
    public Vector2 PivotPos => Rect.ToScreen(PivotPoint);

    Vector2 PivotPoint => PivotSlotIdxList.Aggregate(Vector2.Zero, (sum, slot) => sum + EmblemOutline.PointOf(slot + Slot)) / PivotSlotIdxList.Count;

    public void Initialize(Model.Master.Emblem emblem, int slot)
    {
        if (Emblem == emblem && Slot == slot) return;
        Emblem = emblem;
        PivotSlotIdxList = EmblemOutline.SlotsOf(emblem.ShapeBinary);
        fill = Fill.Parse($"crest.{emblem.groupId}");
        thumbnail.Set(emblem);
        SetRotation(slot);
    }

    public void SetRotation(int slot)
    {
        Slot = slot;
        outline?.Dispose();
        outline = EmblemOutline.Of(Emblem.ShapeBinary, slot);
        int side = PivotSlotIdxList.TakeWhile((place, i) => place == PivotSlotIdxList[0] + i).Count();
        thumbnail.Rect.Position = EmblemOutline.PointOf(slot + PivotSlotIdxList[0] + (side - 1) / 2f);
        Changed();
    }

    /// Centers the crest there, or its icon while only that is visible.
    public void SetPos(Vector2 position, bool baseVisible)
    {
        PieceBaseVisible = baseVisible;
        Rect.ScreenPosition += position - (baseVisible ? PivotPos : thumbnail.Rect.ScreenPosition);
    }

    public override bool Hits(Vector2 point, Vector2 size) => outline?.Contains(point.X - size.X / 2, point.Y - size.Y / 2) == true;

    protected override float Bleed => shadow.Reach + LiftedRim;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (outline == null || !PieceBaseVisible) return;
        int outside = canvas.Save();
        canvas.Translate(size.X / 2, size.Y / 2);
        shadow.Draw(canvas, outline, alpha);
        if (Lifted) Stroke(canvas, LiftedRim, Theme.Color("accent.500").Faded(alpha));
        Stroke(canvas, Rim, SKColors.White.Faded(alpha));
        paint.IsStroke = false;
        fill.Prepare(paint, outline.Bounds, alpha);
        canvas.DrawPath(outline, paint);
        paint.Shader = null;
        canvas.ClipPath(outline, antialias: true);
        Stroke(canvas, Rim, SKColors.White.Faded(0.3f * alpha));
        canvas.RestoreToCount(outside);
    }

    void Stroke(SKCanvas canvas, float width, SKColor color)
    {
        (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, 2 * width, color);
        canvas.DrawPath(outline!, paint);
    }

    protected override void OnDestroyed() => outline?.Dispose();
}
