/*
 * Simulates short-lived pictures in a visual's box and draws them with a single atlas call. Play
 * starts the stream; OnFrame then runs Move, which begins, ages and removes motes, and Draw turns
 * the living ones into atlas entries through Lay. They fill the first Count slots of motes, in no
 * fixed order, and cells, places and colors use the same indices. Play must come before the first
 * Begin, because it creates random.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Many small pictures that fly, turn and fade: petals, confetti, sparkles, dust.
public sealed class Particles : Visual
{
    struct Mote
    {
        public Vector2 Place, Speed;
        public float Age, Life, Size, Turn, Spin, Flip, Sway;
        public int Picture;
    }

    const float ReadyStep = 0.1f;

    readonly SKPaint paint = new();
    Random random = null!;
    Mote[] motes = [];
    SKRect[] cells = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colors = [];
    ParticleSheet sheet = null!;        // set while drawing
    Vector2 lastPlace;
    float due, bleed;
    bool playing;

    public Particles() => (Target, Lively) = (false, true);

    [Layout] public ParticleKind? Kind
    {
        get;
        set
        {
            field = value;
            // New arrays and a Count of 0 must be in place before Play, since Begin fills motes up
            // to its length. Null leaves them empty, and Play then returns at once.
            int most = value?.Most ?? 0;
            (motes, cells, places, colors) = (new Mote[most], new SKRect[most], new SKRotationScaleMatrix[most], new SKColor[most]);
            Count = 0;
            if (Running && PlayAtOnce) Play();
        }
    }

    [Layout] public bool PlayAtOnce { get; set; } = true;

    /// Makes all of them larger or smaller.
    [Layout] public float Size { get; set; } = 1;

    public int Count { get; private set; }

    protected override void OnEnabled()
    {
        Count = 0;
        if (PlayAtOnce) Play();
    }

    public void Play()
    {
        if (Kind == null) return;
        random ??= new(World.Random.Next());
        (playing, lastPlace) = (true, Rect.ScreenPosition);
        for (int i = 0; i < Kind.Burst; i++) Begin();
        // Runs ahead in whole steps, so that the stream is already under way when first seen. A
        // Ready of 0.25 takes three steps and thus advances 0.3.
        for (float time = 0; time < Kind.Ready; time += ReadyStep) Move(ReadyStep);
        Changed();
    }

    protected override void OnFrame()
    {
        if (Kind == null || !playing && Count == 0) return;
        Move(World.Delta);
        Changed();
    }

    float Between(Vector2 range) => float.Lerp(range.X, range.Y, random.NextSingle());

    void Begin()
    {
        if (Count == motes.Length || Kind!.Pictures.Count == 0) return;
        var (size, area) = (Rect.Size, Kind.Area);
        // Toward.X is the middle direction in degrees, Toward.Y the whole spread: 90 and 40 give
        // 70 to 110. The sine is negated below because Y grows downward, so 90 flies up.
        var (sin, cos) = MathF.SinCos((Kind.Toward.X + Kind.Toward.Y * (random.NextSingle() - 0.5f)) * MathF.PI / 180);
        motes[Count++] = new()
        {
            Place = size * new Vector2(Between(new(area.Left, area.Right)), Between(new(area.Top, area.Bottom))),
            Speed = new Vector2(cos, -sin) * Between(Kind.Speed),
            Life = Between(Kind.Life),
            Size = Between(Kind.Size),
            Turn = Between(Kind.Turn),
            Spin = Between(Kind.Spin),
            Flip = Between(Kind.Flip),
            Sway = random.NextSingle(),
            Picture = Kind.Series ? 0 : random.Next(Kind.Pictures.Count),
        };
    }

    void Move(float time)
    {
        // The fraction in due carries over to later frames. With a Rate of 30 and frames of 0.02,
        // it is 0.6, then 1.2, which begins one mote and leaves 0.2.
        if (playing)
            for (due += Kind!.Rate * time; due >= 1; due--) Begin();
        // With Stays, motes are shifted against the box's own movement, which keeps their place on
        // the screen. Y has the opposite sign to X because ScreenPosition is treated as growing
        // upward.
        var behind = Vector2.Zero;
        if (Kind!.Stays)
        {
            var place = Rect.ScreenPosition;
            (behind, lastPlace) = (new(lastPlace.X - place.X, place.Y - lastPlace.Y), place);
        }
        // Drag is the share of speed lost per unit of time. The power makes this independent of
        // the frame length: with 0.5, two steps of 0.5 leave half, just like one step of 1.
        var (keep, size) = (MathF.Pow(1 - Kind.Drag, time), Rect.Size);
        bleed = 0;
        for (int i = 0; i < Count; i++)
        {
            ref var mote = ref motes[i];
            mote.Age += time;
            if (mote.Age >= mote.Life)
            {
                // The last living mote fills the gap, and i steps back so that it is moved in this
                // pass, too.
                motes[i--] = motes[--Count];
                continue;
            }
            mote.Speed = mote.Speed * keep + new Vector2(0, Kind.Gravity * time);
            mote.Place += mote.Speed * time + behind;
            mote.Turn += mote.Spin * time;
            var beyond = Vector2.Max(-mote.Place, mote.Place - size);
            bleed = Math.Max(bleed, Math.Max(beyond.X, beyond.Y));
        }
    }

    protected internal override bool Sparse => true;
    protected internal override float Bleed => Kind == null ? 0 : Math.Max(0, bleed) + Kind.Size.Y * Size * Math.Max(Kind.Grow.X, Kind.Grow.Y) + Kind.Sway.X;

    protected internal override Task Prepare(Vector2 size) => Kind?.SheetFor(World.PixelScale) ?? Task.CompletedTask;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Kind == null || Count == 0) return;
        sheet = Kind.SheetFor(World.PixelScale).GetAwaiter().GetResult();
        alpha *= Kind.Alpha * Color.Alpha / 255;
        // Inactive particles get a size of 0. The arrays keep their length, so that no frame has to allocate new ones.
        for (int i = 0; i < motes.Length; i++)
            if (i < Count) Lay(i, alpha);
            else places[i] = default;
        paint.BlendMode = Kind.Glow ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        canvas.DrawAtlas(sheet.Image, cells, places, colors, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    void Lay(int i, float alpha)
    {
        ref var mote = ref motes[i];
        float age = mote.Age / mote.Life, turns = mote.Flip * mote.Age + mote.Sway;
        int picture = Kind!.Series ? Math.Min((int)(age * Kind.Pictures.Count), Kind.Pictures.Count - 1) : mote.Picture;
        float scale = sheet.ScaleFor(picture, mote.Size * Size * float.Lerp(Kind.Grow.X, Kind.Grow.Y, age));
        float swing = Kind.Sway.X * MathF.Sin((mote.Age / Kind.Sway.Y + mote.Sway) * MathF.Tau);
        // Fade holds shares of the lifetime: a Fade.X of 0.2 gives 0.5 at age 0.1. Zero means no
        // fading at that end and avoids a division by zero.
        float appeared = Kind.Fade.X > 0 ? age / Kind.Fade.X : 1, left = Kind.Fade.Y > 0 ? (1 - age) / Kind.Fade.Y : 1;
        // Paper looks darker from its edge.
        float shade = Kind.Flip == default ? 1 : 0.8f + 0.2f * MathF.Abs(MathF.Cos(turns * MathF.Tau));
        (cells[i], var middle) = sheet.Find(picture, turns);
        places[i] = SKRotationScaleMatrix.Create(scale, mote.Turn * MathF.PI / 180, mote.Place.X + swing, mote.Place.Y, middle.X, middle.Y);
        colors[i] = new SKColor((byte)(Color.Red * shade), (byte)(Color.Green * shade), (byte)(Color.Blue * shade)).Faded(alpha * Math.Min(appeared, left));
    }
}
