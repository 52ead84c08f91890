using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// An animated figure who breathes, blinks and speaks.
public sealed class LiveFigure : Visual, IPosed
{
    const double BlinkTime = 0.13, BreathTime = 3.6;
    const float BreathRise = 0.004f;

    // Movements smaller than these steps are invisible, so she is not drawn again for them.
    const float BreathStep = 0.25f, LeanStep = 0.5f, WindStep = 0.15f;

    // All her movements use the same time steps, so that most frames needn't draw her again.
    const double StepsASecond = 20;

    // The largest sway of her head in pixels, and of her hair in degrees.
    const float MostLean = 5, MostWind = 1.7f;
    const double LeanTime = 5.2, WindTime = 2.9;

    // The ends of her hair follow with this delay, in seconds.
    const double EndsLater = 0.45, FlungEndsLater = 0.1;

    // The period in which flung hair swings back and forth, and how fast the swing fades.
    const double FlungTime = 0.62, Calming = 4.2;

    // All figures glance at the same time, so that two can look at each other.
    const double GlanceEvery = 5.4, GlanceTime = 1.9;

    // A cool color: in a warm one, light skin would look tanned.
    static readonly SKColor Shadow = new(110, 128, 236);

    readonly SKPaint veil = new();
    FigureLayers? shown, coming;
    FigureFace? face;
    bool stale = true, veiled;
    Posture posture;
    double nextBlink = 2, appeared;

    public LiveFigure() => Lively = true;

    [Layout] public bool Breathes { get; set; } = true;

    /// She shifts her weight, her hair moves in the air, and now and then she glances in the direction of her head.
    [Layout] public bool Stirs { get; set; }

    /// The angle of her hair when she appears, such as after a swing. From there it swings out.
    [Layout] public float Flung { get; set; }

    /// Her head is turned away from the person she glances at.
    public bool Averted { get; set; }

    [Layout] public string Crop { get => Shot.Crop; set => Shot = Shot with { Crop = value }; }
    [Layout] public View View { get => Shot.View; set => Shot = Shot with { View = value }; }
    [Layout] public string Expression { get => Shot.Expression; set => Shot = Shot with { Expression = value }; }

    /// Set when the eyes differ from the expression.
    [Layout] public string? Eyes { get => Shot.Eyes; set => Shot = Shot with { Eyes = value }; }
    [Layout] public string? Pose { get => Shot.Pose; set => Shot = Shot with { Pose = value }; }
    [Layout] public string? Outfit { get => Shot.Outfit; set => Shot = Shot with { Outfit = value }; }
    [Layout] public string? Wear { get => Shot.Wear; set => Shot = Shot with { Wear = value }; }
    [Layout] public string Person { get => Shot.Person; set => Shot = Shot with { Person = value }; }

    /// The side to which she turns her head here, whoever the figure is.
    [Layout] public int Gaze { get; set; }

    /// With an empty person, nobody is visible. Otherwise the previous picture stays until the new one is ready.
    public Shot Shot
    {
        get;
        set
        {
            stale |= field != value;
            field = value;
        }
    } = new("");

    /// Blurs her by this many pixels, and makes her glow by a fraction.
    public (float Blur, float Bloom) Haze
    {
        get;
        set
        {
            field = value;
            veil.ImageFilter?.Dispose();
            veil.ImageFilter = value.Blur > 0 ? Soften(value.Blur, value.Bloom) : null;
            Changed();
        }
    }

    /// The fraction of light that is taken from her.
    public float Shade
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Changed();
        }
    }

    /// True while a syllable is spoken.
    public bool MouthOpen { get; set; }

    /// Composes a figure of this size behind a loading screen.
    public static Task Prepare(Shot shot, Vector2 size) => World.Current.Drawn ? new FigureLayers(shot, size).Made : Task.CompletedTask;

    protected override Task Prepare(Vector2 size) => Shot.Person == "" ? Task.CompletedTask : Prepare(Seen, size);

    /// Lets worker threads draw her before she is visible. She keeps the pictures, even when the cache is full.
    public Task Make()
    {
        if (World.Drawn) Follow(Rect.Size, wait: false);
        return coming?.Made ?? Task.CompletedTask;
    }

    /// Hides her while the next girl is drawn.
    public void Leave()
    {
        (coming, stale) = (null, true);
        Show(null);
    }

    /// Whether the requested figure is visible.
    public bool IsThere => !stale && shown == coming;

    /// Whether any figure is visible, even if it isn't the requested one yet. A figure without its face doesn't count.
    public bool IsSeen => shown != null && face?.Shown != null;

    protected override void OnCreated()
    {
        face = Object.GetOrAdd<FigureFace>();
        face.Lively = Lively;
    }

    // She may be drawn before her next frame runs.
    protected override void OnEnabled()
    {
        appeared = World.Time;
        if (Shot.Person != "") OnFrame();
    }

    protected override void OnFrame()
    {
        if (World.Drawn) Follow(Rect.Size, wait: false);
        if (World.Time > nextBlink + BlinkTime) nextBlink = World.Time + 1.5 + 4 * World.Random.NextDouble();
        var before = posture;
        posture = new(Breathes ? Breath() : 0, Stirs ? Swing(MostLean, LeanTime, LeanStep) : 0, Wind(0, 0), Wind(EndsLater, FlungEndsLater));
        if (posture != before) Changed();
        Dress(Rect.Size);
    }

    double StepTime => Math.Floor(World.Time * StepsASecond) / StepsASecond;

    float Breath() =>
        BreathStep * MathF.Round(BreathRise * Rect.Height / BreathStep * (float)(1 - Math.Cos(StepTime / BreathTime * Math.Tau)) / 2);

    bool Glances => World.Time % GlanceEvery > GlanceEvery - GlanceTime;

    // Two figures side by side don't sway in step.
    float Swing(float most, double time, float step, double later = 0) =>
        step * MathF.Round(most / step * (float)Math.Sin((StepTime - later + Rect.Position.X % 7) / time * Math.Tau));

    float Wind(double later, double flungLater) =>
        (Stirs ? Swing(MostWind, WindTime, WindStep, later) : 0) + Swung(Math.Max(0, World.Time - appeared - flungLater));

    float Swung(double time) => WindStep * MathF.Round(Flung / WindStep * (float)(Math.Exp(-Calming * time) * Math.Cos(time / FlungTime * Math.Tau)));

    static SKImageFilter Soften(float blur, float bloom)
    {
        var soft = SKImageFilter.CreateBlur(blur, blur);
        using var dim = SKColorFilter.CreateBlendMode(SKColors.White.WithAlpha((byte)(255 * Math.Clamp(bloom, 0, 1))), SKBlendMode.DstIn);
        return SKImageFilter.CreateBlendMode(SKBlendMode.Screen, soft, SKImageFilter.CreateColorFilter(dim, soft));
    }

    Shot Seen => Gaze == 0 ? Shot : Shot with { Gaze = Gaze };

    void Follow(Vector2 size, bool wait)
    {
        if (stale) coming = Shot.Person == "" ? null : new(Seen, size);
        stale = false;
        if (shown == coming) return;
        if (wait) coming?.Made.Wait();
        if (coming?.Made.IsCompleted == false) return;
        Show(coming);
    }

    // Sets the face at the same time. Otherwise it would be missing for a frame.
    void Show(FigureLayers? layers)
    {
        shown = layers;
        Changed();
        Dress(Rect.Size);
    }

    void Dress(Vector2 size)
    {
        if (face == null) return;
        var before = (face.Shown, face.Posture);
        var eyes = World.Time > nextBlink ? Characters.Eyes.Closed : Stirs && Glances == Averted ? Characters.Eyes.Aside : Characters.Eyes.Still;
        face.Set(shown?.FaceFor(size, eyes, MouthOpen), posture);
        if (veiled && before != (face.Shown, face.Posture)) Changed();
    }

    protected override SKRect Extent(Vector2 size)
    {
        var whole = SKRect.Empty;
        foreach (var part in (ReadOnlySpan<CutOut?>)[shown?.Hair, shown?.Body, face?.Shown])
        {
            if (part == null) continue;
            var bounds = part.Bounds(size, posture.Breath);
            if (part == shown?.Hair) bounds = Hair(size).Bounds(bounds);
            whole = whole.IsEmpty ? bounds : SKRect.Union(whole, bounds);
        }
        return SKRect.Inflate(posture.Of(size).MapRect(whole), 3 * Haze.Blur, 3 * Haze.Blur);
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Picture.WaitForAll)
        {
            Follow(size, wait: true);
            Dress(size);
        }
        // While she fades, body and face are drawn as one, or her skin would show through her hair. Otherwise the face draws itself.
        face?.Hidden = veiled = alpha < 1 || Color != SKColors.White || Haze.Blur > 0 || Shade > 0;
        if (veiled)
        {
            veil.Color = SKColors.White.WithAlpha(Color.Alpha).Faded(alpha);
            using var tint = Color.WithAlpha(255).Toward(Shadow, Shade).ToTint();
            veil.ColorFilter = tint;
            canvas.SaveLayer(Extent(size), veil);
        }
        canvas.Save();
        canvas.Concat(posture.Of(size));
        shown?.Hair?.Draw(canvas, size, posture.Breath, Hair(size));
        shown?.Body?.Draw(canvas, size, posture.Breath);
        canvas.Restore();
        if (!veiled) return;
        face?.DrawOn(canvas, size);
        canvas.Restore();
    }

    HangingHair Hair(Vector2 size) => face?.Shown?.Bounds(size, posture.Breath) is { } head ? new(head, posture.Wind, posture.Ends) : default;
}
