/*
 * Draws a curved thread as several strokes of one path, each narrower than the one below. Show
 * picks the colors from the link, Tie animates how much of the curve is visible, and Shine lets a
 * halo swell and fade. Both animations only change a property that Draw reads, and one paint
 * object is reused for all strokes.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene;

/// The thread between a girl and one of her links. Its color depends on the level.
public sealed class MemorialLinkRibbon : Visual
{
    sealed record Thread(int FromLevel, SKColor Rim, SKColor Color, SKColor Light);

    const float White = 18, Dark = 13, Colored = 9, Lit = 2, Halo = 46, TieSeconds = 0.8f, GlowSeconds = 0.5f;

    /// <summary>
    /// Ordered from the highest level down, because Show takes the first match: level 4 fails 5 and
    /// gets the entry for 3. With the entry for 0 in front, the others would never be reached.
    /// </summary>
    static readonly Thread[] Threads =
    [
        new(5, SKColor.Parse("#7C4200"), SKColor.Parse("#FFB92E"), SKColor.Parse("#FFF0B8")),
        new(3, SKColor.Parse("#123F80"), SKColor.Parse("#3C97EC"), SKColor.Parse("#B5DDFF")),
        new(0, SKColor.Parse("#7E1526"), SKColor.Parse("#F0566A"), SKColor.Parse("#FFB3BC")),
    ];

    static readonly Thread Cord = new(0, SKColor.Parse("#5B7294"), SKColors.White, SKColor.Parse("#E3F4FF"));

    static readonly SKColor GlowColor = SKColor.Parse("#FFD24A");

    readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };
    Thread thread = Cord;

    /// Relative to the bow, y downwards.
    [Layout] readonly Vector2 from, firstBend, lastBend, to;

    /// The fraction that is drawn so far.
    float Share { get; set => Set(ref field, value); } = 1;
    float Glow { get; set => Set(ref field, value); }

    public MemorialLinkRibbon() => Target = false;

    public void Show(MemorialLink link)
    {
        thread = link.IsPhotoLink ? Cord : Threads.First(kind => link.level >= kind.FromLevel);
        Share = 1;
        // Called explicitly, since thread is a plain field and Share may have been 1 already.
        Changed();
    }

    public Tween Tie() => Tweens.Number(0, 1, TieSeconds, share => Share = share, this).Ease(Ease.InOutSine);

    /// <summary>
    /// The sine over half a turn rises from 0 to 1 and falls back to 0, in 2 * 0.5 = 1 second. The
    /// ease is linear because the sine already shapes the curve.
    /// </summary>
    public Tween Shine() => Tweens.Number(0, MathF.PI, 2 * GlowSeconds, angle => Glow = MathF.Sin(angle), this).Ease(Ease.Linear);

    protected override SKRect Extent(Vector2 size)
    {
        // A cubic curve never leaves the box around its four points, so the curve itself needn't
        // be measured. The margin of 46 covers half the halo's width, 23, plus two sigmas of its
        // blur, 2 * 11.5.
        Vector2[] points = [from, firstBend, lastBend, to];
        return SKRect.Inflate(new(points.Min(p => p.X), points.Min(p => p.Y), points.Max(p => p.X), points.Max(p => p.Y)), Halo, Halo);
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Share <= 0) return;
        using var course = new SKPathBuilder();
        course.MoveTo(from.X, from.Y);
        course.CubicTo(firstBend.X, firstBend.Y, lastBend.X, lastBend.Y, to.X, to.Y);
        using var path = course.Detach();
        // A complete thread needs no trimming, so the effect is made only while it is being tied.
        using var part = Share < 1 ? SKPathEffect.CreateTrim(0, Share) : null;
        paint.PathEffect = part;
        if (Glow > 0)
        {
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Halo / 4);
            paint.MaskFilter = soft;
            Stroke(Halo, GlowColor.Faded(Glow));
            paint.MaskFilter = null;
        }
        // From wide to narrow, or the later strokes would hide the earlier ones. What stays
        // visible on each side is (18 - 13) / 2 = 2.5 of white and (13 - 9) / 2 = 2 of rim.
        Stroke(White, SKColors.White);
        Stroke(Dark, thread.Rim);
        // At full glow the color goes halfway to white, so it can still be recognized.
        Stroke(Colored, thread.Color.Toward(SKColors.White, Glow / 2));
        Stroke(Lit, thread.Light);
        // The paint outlives this call but the effect is disposed at its end, so the reference
        // must go. The same holds for the blur above.
        paint.PathEffect = null;

        void Stroke(float width, SKColor color)
        {
            (paint.StrokeWidth, paint.Color) = (width, color.Faded(alpha));
            canvas.DrawPath(path, paint);
        }
    }
}
