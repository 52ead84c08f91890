using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The effects of one object, with their position. Everything inside is drawn into a picture first.
sealed class Lens : Enclosure
{
    readonly record struct Place(Matrix3x2 Matrix, Vector2 Size, Enclosure? Outer, int Count, int Versions);

    readonly Effect[] effects;
    readonly Place place;
    readonly SKPaint paint = new();

    Lens(Effect[] effects, in Place place) : base(place.Outer)
    {
        (this.effects, this.place) = (effects, place);
        Reach = effects.Sum(effect => effect.Reach);
        Edge = new(this);
    }

    /// The area of the screen that isn't empty inside.
    public SKRect Content { get; set; }

    /// For cameras: nothing follows beyond the edge of the content, so the edge must not get transparent.
    public bool IsWhole { get; init; }

    /// For cameras: the edge of the screen is affected by the effects, too.
    public ScreenEdge Edge { get; }

    float Reach { get; }

    /// Returns the same lens as long as nothing about it changes, and null if no effect is active.
    public static Lens? Of(SceneObject thing, in Matrix3x2 matrix, Vector2 size, Enclosure? outer, bool isWhole = false)
    {
        Effect? first = null;
        int count = 0, versions = 0;
        foreach (var component in thing.Components)
            if (component is Effect { Running: true, Changes: true } effect)
            {
                first ??= effect;
                count++;
                versions = HashCode.Combine(versions, effect.Version, effect);
            }
        if (first == null) return null;
        var place = new Place(matrix, size, outer, count, versions);
        if (first.Lens?.place != place)
            first.Lens = new([.. thing.Components.OfType<Effect>().Where(e => e is { Running: true, Changes: true })], place) { IsWhole = isWhole };
        return first.Lens;
    }

    public override SKRect Spread(SKRect inside)
    {
        float reach = Reach * MathF.Sqrt(Math.Abs(place.Matrix.GetDeterminant())) + 1;
        inside.Inflate(reach, reach);
        return inside;
    }

    /// The pixels that the picture needs. Everything outside of the canvas's clip is invisible.
    public SKRectI Frame(in SKMatrix unit, SKRectI clip)
    {
        int reach = (int)MathF.Ceiling(unit.MapRadius(Reach)) + 1;
        clip.Inflate(reach, reach);
        // Clipped before it is rounded, because things may be farther away than an int can express.
        var frame = SKRectI.Ceiling(SKRect.Intersect(unit.MapRect(IsWhole ? Content : Spread(Content)), clip), outwards: true);
        return frame.Width > 0 && frame.Height > 0 ? frame : SKRectI.Create(1, 1);
    }

    /// The share of the resolution that is enough, because the picture is blurred later.
    public float Detail(in SKMatrix unit) => Detail(SKMatrix.Concat(unit, place.Matrix.ToSkia()).MapRadius(1), 0);

    float Detail(float scale, int from)
    {
        float least = 1;
        for (int i = from; i < effects.Length; i++) least = Math.Min(least, effects[i].Detail(scale));
        return least;
    }

    public void Draw(SKCanvas canvas, in SKMatrix unit, SKImage picture, SKRectI frame, Func<int, int, Action<SKCanvas>, SKImage> paintPixels)
    {
        var box = SKMatrix.Concat(unit, place.Matrix.ToSkia());
        if (!box.TryInvert(out var back)) return;
        var shown = back.MapRect(frame);
        float scale = box.MapRadius(1);
        var onScreen = SKMatrix.CreateScaleTranslation((float)frame.Width / picture.Width, (float)frame.Height / picture.Height, frame.Left, frame.Top);
        var made = new List<IDisposable>();
        bool upright = back is { SkewX: 0, SkewY: 0, ScaleX: > 0 } && back.ScaleX == back.ScaleY;
        var seen = new EffectPicture(picture.ToSmoothShader(back.PreConcat(onScreen)), shown, place.Size, scale, paintPixels,
            picture.IsTextureBacked, made)
        {
            Finished = upright ? (picture, picture.Width / shown.Width) : null,
        };
        made.Add(seen.Picture);
        for (int i = 0; i < effects.Length; i++)
            try { seen = effects[i].Show(seen with { Scale = scale * Detail(scale, i) }); }
            catch (Exception e)
            {
                World.Current.Report(e, effects[i].Object);
                effects[i].Enabled = false;
            }
        canvas.SetMatrix(box);
        paint.Shader = seen.Picture;
        canvas.DrawRect(shown, paint);
        paint.Shader = null;
        foreach (var used in made) used.Dispose();
    }
}
