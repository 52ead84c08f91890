using System.Numerics;
using SkiaSharp;

namespace Quorvin.Card;

/// Draws the picture of a card so that it fills its view, with the girl in the safe area.
public sealed class SituationImage : Visual
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKPaint paint = new();
    Picture? picture;
    SKImage? shown;
    SKRect place;
    bool onlyBackground;

    [Layout] public SituationCardViewType ViewType { get; set => Set(ref field, value); }

    /// The girl is placed inside this object or, without one, in the whole view.
    [Layout] public SceneObject? SafeRect { get; set => Set(ref field, value); }
    [Layout] public float MaxScale { get; set => Set(ref field, value); } = 1;

    /// Shows the whole picture in its original size.
    [Layout] public bool EnableExpansionScale { get; set => Set(ref field, value); }

    /// The uniform of a rival's school. Has to be set before the layout.
    public Uniform? Uniform { get; set; }

    public SituationImageLayout? Layout { get; private set; }

    public static SituationImageLayout? GetLayout(int imageId) => CardLayouts.Of(imageId)?.Get<SituationImageLayout>();

    /// Without a layout nothing is drawn.
    public void SetLayout(int imageId, SituationCardViewType viewType, bool isOnlyBGCard = false)
    {
        (Layout, ViewType, onlyBackground) = (GetLayout(imageId), viewType, isOnlyBGCard);
        Choose();
    }

    public void Clean()
    {
        Layout = null;
        Choose();
    }

    static Picture? PictureOf(SituationImageLayout layout, CardPart part, Uniform? uniform) =>
        Master.Character.Get(layout.ImageId) is { } card ? CardPictures.Of(card, part, CardView.Wide, uniform) : null;

    void Choose()
    {
        picture = Layout == null ? null : PictureOf(Layout, onlyBackground ? CardPart.Place : CardPart.Whole, Uniform);
        shown = null;
        Changed();
    }

    // A worker thread loads the picture, and the safe area may move.
    protected override void OnLateFrame()
    {
        var now = PlaceIn(Rect.Size);
        var drawn = World.Drawn ? picture?.ImageFor(PixelsOf(now)) : null;
        if (now == place && drawn == shown) return;
        (place, shown) = (now, drawn);
        Changed();
    }

    Vector2 PixelsOf(SKRect place) => PixelScale * new Vector2(place.Width, place.Height);

    SKRect PlaceIn(Vector2 size) => PlaceIn(size, Layout?.GetParam(ViewType));

    SKRect PlaceIn(Vector2 size, SituationCardLayoutParam? layout)
    {
        if (layout == null) return default;
        var rect = layout.CalcRect(new(0, 0, size.X, size.Y), SafeIn(size), MaxScale, EnableExpansionScale);
        return SKRect.Create(rect.X, size.Y - rect.Y - rect.W, rect.Z, rect.W);
    }

    Vector4 SafeIn(Vector2 size)
    {
        if (SafeRect?.Rect is not { } safe) return new(0, 0, size.X, size.Y);
        Vector2 low = Corner(Vector2.Zero), high = Corner(Vector2.One);
        var (min, max) = (Vector2.Min(low, high), Vector2.Max(low, high));
        return new(min, max.X - min.X, max.Y - min.Y);

        Vector2 Corner(Vector2 share) => Rect.ShareAt(safe.ToScreen((share - safe.Pivot) * safe.Size)) * size;
    }

    protected override SKRect Extent(Vector2 size) => PlaceIn(size);

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        var at = PlaceIn(size);
        if (picture == null || at.IsEmpty || picture.ImageFor(PixelsOf(at)) is not { } image) return;
        var part = Layout!.GetParam(ViewType)!.CalcUV(EnableExpansionScale);
        paint.Color = SKColors.White.WithAlpha(Color.Alpha).Faded(alpha);
        canvas.DrawImage(image, SKRect.Create(part.X * image.Width, (1 - part.Y - part.W) * image.Height, part.Z * image.Width, part.W * image.Height), at,
            Smooth, paint);
    }
}
