using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using System.Xml;
using SkiaSharp;

namespace Quorvin.Engine;

/// Something to show in an <see cref="Image"/>: a file of content/art by its path without ending ("ui/icons/home"),
/// or whatever else can be drawn. Workers make its pixels in the sizes in which it is shown.
public sealed class Picture
{
    const int MostSizes = 4, Largest = 4096, MostUnpacked = 1 << 18;

    /// Nobody waits for late pictures, so they leave room for the frames.
    static readonly TaskScheduler Patient =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler;
    static readonly ConcurrentDictionary<string, Picture?> Known = [];

    // Those that may still be shown after they were forgotten, by their files.
    static readonly ConcurrentDictionary<string, Picture> Former = [];

    // All that hold pixels which can be made again, whoever has them.
    static readonly ConditionalWeakTable<Picture, object?> Drawn = [];

    [ThreadStatic] static List<Task>? missed;

    readonly Func<int, int, SKImage> draw;
    readonly bool late, anySize;
    readonly List<Print> sizes = [];        // locked: workers prepare pictures as well
    readonly List<Leftover> leftovers = [];
    static int tidied;
    static long released;
    static int arrived;
    int version;
    bool passes;            // with the image that shows it
    string source = "";     // tells the file that it was read from

    /// <param name="draw">Makes the pixels for a width and height, on any thread.</param>
    /// <param name="late">Takes so long that nobody waits for it: it appears when it is ready.</param>
    public Picture(string name, Vector2 size, Func<int, int, SKImage> draw, bool late = false) =>
        (Name, Size, this.draw, this.late) = (name, size, draw, late);

    public Picture(string name, SKImage image) : this(name, new(image.Width, image.Height), (_, _) => image)
    {
        anySize = true;
        sizes.Add(new(image.Width, image.Height, Task.FromResult(image)));
    }

    public string Name { get; }
    public Vector2 Size { get; }

    /// What the window has just shown, or null without one. It is gone once the image that shows it has another picture:
    /// the collector would leave dozens of megabytes of such frames lying about.
    public static Picture? OfLastFrame() => World.Current.LastFrame() is { } frame ? new("last frame", frame) { passes = true } : null;

    /// What its pixels take, those in the making included.
    public long Bytes
    {
        get
        {
            long sum = 0;
            lock (sizes)
                foreach (var print in sizes) sum += print.Bytes;
            return sum;
        }
    }

    /// The part of it (0 to 1) in which there is anything, for one whose images hold nothing else.
    public Lazy<SKRect>? Inked { get; init; }

    /// As a share of its width, how far that may reach beyond its sides and its top.
    public float Overhang { get; init; }

    /// A box with all that may hang over it.
    public static SKRect Reach(in SKRect box, float overhang)
    {
        float beyond = box.Width * overhang;
        return new(box.Left - beyond, box.Top - beyond, box.Right + beyond, box.Bottom);
    }

    /// The same in the pixels of a size.
    public static SKRectI PartOf(SKRect inked, int width, int height) =>
        SKRectI.Ceiling(new(inked.Left * width, inked.Top * height, inked.Right * width, inked.Bottom * height), outwards: true);

    /// Where one of its images belongs in a box that shows all of it.
    public SKRect PlaceOf(SKImage image, in SKRect box)
    {
        if (Inked == null) return box;
        Print? print;
        lock (sizes) print = sizes.Find(print => print.Image.IsCompletedSuccessfully && print.Image.Result == image);
        // One that could not be painted has a plate in its place, as large as the whole.
        if (print == null || (print.Width, print.Height) == (image.Width, image.Height)) return box;
        var part = PartOf(Inked.Value, print.Width, print.Height);
        var (x, y) = (box.Width / print.Width, box.Height / print.Height);
        return SKRect.Create(box.Left + part.Left * x, box.Top + part.Top * y, part.Width * x, part.Height * y);
    }

    /// The late pictures that a recording had to do without, if any. Once they have come, it can be made anew.
    public Task? Missing { get; private init; }

    /// Grows whenever new pixels have arrived.
    internal int Version => Volatile.Read(ref version);

    /// Counts the late pixels of all pictures.
    internal static int Arrived => Volatile.Read(ref arrived);

    /// Everybody waits for late pictures, too: for exact snapshots.
    public static bool WaitForAll { get; internal set; }

    /// For layouts, where a missing picture is a mistake.
    public static Picture Parse(string path) => Find(path) ?? throw new FileNotFoundException($"there is no picture '{path}'");

    /// Null when there is none.
    public static Picture? Find(string path) => Known.GetOrAdd(path, static path =>
        Open($"art/{path}.svg") ?? Open($"art/{path}.png") ?? Open($"art/{path}.jpg"));

    /// A picture elsewhere in the content, by the whole path of its file.
    public static Picture? At(string file) => Known.GetOrAdd(file, Open);

    static Picture? Open(string file)
    {
        if (ContentFiles.Read(file) is not { } content) return null;
        string source = Convert.ToHexString(SHA256.HashData(content));
        if (Former.TryRemove(file, out var former) && former.source == source) return former;
        var picture = From(file, content);
        picture.source = source;
        return picture;
    }

    /// What a file holds; its name tells the kind.
    public static Picture From(string file, byte[] content) =>
        file.EndsWith(".svg", StringComparison.Ordinal) ? FromSvg(file, content) : FromPixels(file, content);

    /// Bytes that were let go, for which somebody has to call the collector.
    internal static long Released { get => Volatile.Read(ref released); set => Volatile.Write(ref released, value); }

    /// Files are read again when they are next asked for. One that hasn't changed stays the same picture, or its pixels would be there twice.
    public static void Forget()
    {
        foreach (var picture in Known.Values.OfType<Picture>()) Former[picture.Name] = picture;
        Known.Clear();
    }

    /// Lets go of the pixels that nobody has wanted since the call before this one. They can be made again.
    public static void Tidy()
    {
        foreach (var (picture, _) in Drawn) picture.LetGo(static print => print.LastWanted < tidied);
        tidied++;
        Plate.Tidy();
        SparePages.Tidy();
        SKGraphics.PurgeResourceCache();        // pixels of files that the former screen has shown
    }

    /// Lets go of its pixels at once. They can be made again.
    public void LetGo()
    {
        if (!anySize) LetGo(static _ => true);
    }

    /// For the image that has shown it.
    internal void Leave()
    {
        if (passes) sizes[0].Image.Result.Dispose();
    }

    void LetGo(Predicate<Print> which)
    {
        lock (sizes)
        {
            leftovers.RemoveAll(static old => !old.Image.TryGetTarget(out _));
            foreach (var print in sizes)
                if (which(print) && print.Image.IsCompletedSuccessfully)
                {
                    leftovers.Add(new(print.Width, print.Height, new(print.Image.Result)));
                    Interlocked.Add(ref released, print.Bytes);
                }
            sizes.RemoveAll(which);
        }
    }

    /// What is recorded in a box of that size.
    internal static Picture Of(string name, Vector2 size, Func<SKPicture> record)
    {
        var (around, missing) = (missed, new List<Task>());
        missed = missing;
        try
        {
            var drawing = record();
            return new(name, size, (width, height) => Pixels.Paint(width, height, Scaled(drawing, new(0, 0, size.X, size.Y), width, height)), late: true)
            {
                Missing = missing.Count > 0 ? Task.WhenAll(missing) : null,
            };
        }
        finally { missed = around; }
    }

    static Action<SKCanvas> Scaled(SKPicture drawing, SKRect part, int width, int height) => canvas =>
    {
        canvas.Scale(width / part.Width, height / part.Height);
        canvas.Translate(-part.Left, -part.Top);
        canvas.DrawPicture(drawing);
    };

    /// <param name="part">Instead of the whole. Beyond its edges there is whatever the drawing has there.</param>
    public static Picture FromSvg(string name, byte[] file, SKRect? part = null)
    {
        try
        {
            var size = SvgReader.SizeOf(file);
            var drawing = Drawing(name, file, size);
            var shown = part ?? SKRect.Create(size);
            return new(name, new(shown.Width, shown.Height),
                (width, height) => Pixels.PaintTogether(width, height, Scaled(drawing.Value, shown, width, height)));
        }
        catch (Exception e) when (e is XmlException or FormatException) { return Damaged(name, e); }
    }

    // By itself, so that the file goes once it has been read.
    static Lazy<SKPicture> Drawing(string name, byte[] file, SKSize size) => new(() => Read(name, file, size));

    static SKPicture Read(string name, byte[] file, SKSize size)
    {
        try { return SvgReader.Read(name, file); }
        catch (Exception e) when (e is XmlException or FormatException)
        {
            Tell(name, e);
            using var recorder = new SKPictureRecorder();
            DrawStandIn(recorder.BeginRecording(new(0, 0, size.Width, size.Height)), size.Width, size.Height);
            return recorder.EndRecording();
        }
    }

    // Workers unpack it in the sizes in which it is shown. A frame that had to, or waited for a large one, would stand still.
    static Picture FromPixels(string name, byte[] file)
    {
        if (file.Length == 0 || SKImage.FromEncodedData(file) is not { } packed) return Damaged(name, new FormatException("this is not a picture"));
        return new(name, new(packed.Width, packed.Height), (width, height) => Pixels.Paint(width, height, canvas =>
            canvas.DrawImage(packed, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear))),
            late: packed.Width * packed.Height > MostUnpacked);
    }

    static Picture Damaged(string name, Exception e)
    {
        Tell(name, e);
        return new(name, new(100), StandIn);
    }

    static void Tell(string name, Exception e) =>
        Log.Error(e is XmlException { LineNumber: > 0 } at ? $"{name}:{at.LineNumber}: {e.Message}" : $"{name}: {e.Message}");

    static SKImage StandIn(int width, int height) => Pixels.Paint(width, height, canvas => DrawStandIn(canvas, width, height));

    // A pale plate, so that a screen with a damaged picture still looks like one.
    static void DrawStandIn(SKCanvas canvas, float width, float height)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = new(0xff, 0xff, 0xff, 0x60) };
        float round = Math.Min(width, height) / 8;
        canvas.DrawRoundRect(0, 0, width, height, round, round, paint);
    }

    /// Pixels for a box of this size on the screen, or null while they are still being made.
    public SKImage? ImageFor(Vector2 pixels)
    {
        var wanted = Prepare(pixels);
        if (wanted.IsCompleted || !late || WaitForAll) return Of(wanted);
        missed?.Add(wanted);
        lock (sizes) return sizes.Where(static other => other.Image.IsCompleted).MaxBy(static other => other.Width) is { } sharpest ? Of(sharpest.Image) : null;
    }

    /// Has a worker start on the pixels.
    public Task<SKImage> Prepare(Vector2 pixels)
    {
        lock (sizes)
        {
            foreach (var print in sizes)
                if (anySize || Fits(print.Width, pixels.X) && Fits(print.Height, pixels.Y))
                {
                    print.LastWanted = tidied;
                    return print.Image;
                }
            if (TakeLeftover(pixels) is { } known) return known;
            int width = Math.Clamp((int)MathF.Ceiling(pixels.X), 1, Largest), height = Math.Clamp((int)MathF.Ceiling(pixels.Y), 1, Largest);
            var made = Task.Factory.StartNew(() => Make(width, height), default, TaskCreationOptions.DenyChildAttach, late ? Patient : TaskScheduler.Default);
            if (late) made.ContinueWith(_ => Arrive(), TaskContinuationOptions.ExecuteSynchronously);
            Add(new(width, height, made));
            return made;
        }
    }

    void Arrive()
    {
        Interlocked.Increment(ref version);
        Interlocked.Increment(ref arrived);
    }

    void Add(Print made)
    {
        if (sizes.Count == MostSizes && sizes[0] is var oldest) LetGo(print => print == oldest);
        sizes.Add(made);
        if (!late) Drawn.TryAdd(this, null);
    }

    // What is still shown somewhere, or has not been collected yet, would otherwise be there twice.
    Task<SKImage>? TakeLeftover(Vector2 pixels)
    {
        foreach (var old in leftovers)
            if (Fits(old.Width, pixels.X) && Fits(old.Height, pixels.Y) && old.Image.TryGetTarget(out var image))
            {
                leftovers.Remove(old);
                var print = new Print(old.Width, old.Height, Task.FromResult(image));
                Add(print);
                return print.Image;
            }
        return null;
    }

    SKImage Make(int width, int height)
    {
        try { return Pixels.Weigh(draw(width, height)); }
        catch (Exception e)
        {
            Tell(Name, e);
            return StandIn(width, height);
        }
    }

    static SKImage Of(Task<SKImage> task) => task.GetAwaiter().GetResult();

    // A little more than needed also serves, so that growing things are not drawn anew in every frame.
    static bool Fits(int pixels, float wanted) => pixels >= wanted - 0.01f && pixels <= wanted * 1.4f + 1;

    /// Pixels that were let go.
    sealed record Leftover(int Width, int Height, WeakReference<SKImage> Image);

    /// Its pixels in one size.
    sealed record Print(int Width, int Height, Task<SKImage> Image)
    {
        long bytes;

        public int LastWanted { get; set; } = tidied;

        /// While it is being made, as many as the whole would take.
        public long Bytes =>
            bytes > 0 ? bytes : Image.IsCompletedSuccessfully && Pixels.WeightOf(Image.Result) is { } weight ? bytes = weight : 4L * Width * Height;
    }
}
