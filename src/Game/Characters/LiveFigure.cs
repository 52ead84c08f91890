using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// Somebody who breathes, blinks and speaks.
public sealed class LiveFigure : Visual
{
    const double BlinkTime = 0.13, BreathTime = 3.6;
    const float BreathRise = 0.004f;

    static readonly SKPaint Plain = new();
    readonly SKPaint veil = new();
    FigureLayers? shown, coming;
    bool stale = true, blinks, speaks;
    double nextBlink = 2;
    float breath;           // pixels that she has risen

    [Layout] public bool Breathes { get; set; } = true;
    [Layout] public string Crop { get => Shot.Crop; set => Shot = Shot with { Crop = value }; }
    [Layout] public string Expression { get => Shot.Expression; set => Shot = Shot with { Expression = value }; }
    [Layout] public string? Pose { get => Shot.Pose; set => Shot = Shot with { Pose = value }; }
    [Layout] public string? Outfit { get => Shot.Outfit; set => Shot = Shot with { Outfit = value }; }
    [Layout] public string Person { get => Shot.Person; set => Shot = Shot with { Person = value }; }

    /// Nobody is to be seen while the person is "". What was there before stays until the new pictures are made.
    public Shot Shot
    {
        get;
        set
        {
            stale |= field != value;
            field = value;
        }
    } = new("");

    /// While a syllable is heard.
    public bool MouthOpen { get; set; }

    /// Has somebody composed behind a loading screen, for a figure of this size.
    public static Task Prepare(Shot shot, Vector2 size) => World.Current.Drawn ? new FigureLayers(shot, size).Made : Task.CompletedTask;

    protected override void OnFrame()
    {
        if (World.Drawn) Follow(Rect.Size, wait: false);
        if (World.Time > nextBlink + BlinkTime) nextBlink = World.Time + 1.5 + 4 * World.Random.NextDouble();
        var before = (blinks, speaks);
        (blinks, speaks) = (World.Time > nextBlink, MouthOpen);
        // Less than a tenth of a pixel is no movement that anybody sees.
        float rise = Breathes ? MathF.Round(10 * BreathRise * Rect.Height * (float)(1 - Math.Cos(World.Time / BreathTime * Math.Tau)) / 2) / 10 : 0;
        if (breath != rise || blinks || speaks || before != (blinks, speaks)) Changed();
        breath = rise;
    }

    void Follow(Vector2 size, bool wait)
    {
        if (stale) coming = Shot.Person == "" ? null : new(Shot, size);
        stale = false;
        if (shown == coming) return;
        if (wait) coming?.Made.Wait();
        if (coming?.Made.IsCompleted == false) return;
        shown = coming;
        Changed();
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Picture.WaitForAll) Follow(size, wait: true);
        if (shown == null) return;
        // She grows from the feet up.
        canvas.Save();
        canvas.Scale(1, 1 + breath / size.Y, 0, size.Y);
        bool veiled = alpha < 1 || Colour != SKColors.White;
        if (veiled)
        {
            // Both layers fade as one: else her face would show through her hair.
            veil.Color = SKColors.White.WithAlpha(Colour.Alpha).Faded(alpha);
            using var tint = SKColorFilter.CreateBlendMode(Colour.WithAlpha(255), SKBlendMode.Modulate);
            veil.ColorFilter = tint;
            canvas.SaveLayer(veil);
        }
        shown.Draw(canvas, size, blinks, speaks, Plain);
        canvas.Restore();
        if (veiled) canvas.Restore();
    }
}
