using System.Collections.Concurrent;
using System.Numerics;
using System.Security.Cryptography;
using System.Xml;
using SkiaSharp;

namespace Quorvin.Engine;

/// Something to show in an <see cref="Image"/>: a file of content/art by its path without extension ("ui/icons/home"), or
/// anything else that can be drawn. Workers create its pixels in the sizes in which it is shown.
public sealed class Picture
{
    const int MostUnpacked = 1 << 18;

    static readonly ConcurrentDictionary<string, Picture?> Known = [];

    // Forgotten pictures that may still be shown, by their files.
    static readonly ConcurrentDictionary<string, Picture> Former = [];

    [ThreadStatic] static List<Task>? missed;

    readonly Prints prints;
    readonly bool late;
    SKImage? lastFrame;
    string source = "";     // identifies the file that it was read from
    SvgDrawing? drawing;

    /// <param name="draw">Creates the pixels for a width and height, on any thread.</param>
    /// <param name="late">Takes so long that nobody waits for it: it appears when it is ready.</param>
    public Picture(string name, Vector2 size, Func<int, int, SKImage> draw, bool late = false)
    {
        (Name, Size, this.late) = (name, size, late);
        prints = new((width, height) => Make(draw, width, height), late);
    }

    public Picture(string name, SKImage image) => (Name, Size, prints) = (name, new(image.Width, image.Height), new(image));

    public string Name { get; }
    public Vector2 Size { get; }

    /// The last frame of the window, or null without a window. It is released as soon as its image gets another picture, because
    /// the garbage collector would leave dozens of megabytes of such frames in memory.
    public static Picture? OfLastFrame() => World.Current.LastFrame() is { } frame ? new("last frame", frame) { lastFrame = frame } : null;

    /// The memory of its pixels, including those that are still being created.
    public long Bytes => prints.Bytes;

    /// The part that isn't empty, from 0 to 1. Set if the images only contain this part.
    public Lazy<SKRect>? Inked { get; init; }

    /// How far this part may reach beyond the sides and the top, as a share of the width.
    public float Overhang { get; init; }

    /// The box with everything that may reach beyond it.
    public static SKRect Reach(in SKRect box, float overhang)
    {
        float beyond = box.Width * overhang;
        return new(box.Left - beyond, box.Top - beyond, box.Right + beyond, box.Bottom);
    }

    /// The same in the pixels of a size.
    public static SKRectI PartOf(SKRect inked, int width, int height) =>
        SKRectI.Ceiling(new(inked.Left * width, inked.Top * height, inked.Right * width, inked.Bottom * height), outwards: true);

    /// Where one of its images belongs in a box for the whole picture.
    public SKRect PlaceOf(SKImage image, in SKRect box)
    {
        if (Inked == null) return box;
        // The placeholder for a picture that couldn't be drawn is as large as the whole.
        if (prints.SizeOf(image) is not var (width, height) || (width, height) == (image.Width, image.Height)) return box;
        var part = PartOf(Inked.Value, width, height);
        var (x, y) = (box.Width / width, box.Height / height);
        return SKRect.Create(box.Left + part.Left * x, box.Top + part.Top * y, part.Width * x, part.Height * y);
    }

    /// Done when the late pictures that a recording had to leave out have arrived, so that it can be made again. Null if none is
    /// missing.
    public Task? Missing { get; private init; }

    /// Increases whenever new pixels have arrived.
    internal int Version => prints.Version;

    /// Also waits for late pictures, for exact snapshots.
    public static bool WaitForAll { get; internal set; }

    /// For layouts, in which a missing picture is an error.
    public static Picture Parse(string path) => Find(path) ?? throw new FileNotFoundException($"there is no picture '{path}'");

    /// Null if there is no such picture.
    public static Picture? Find(string path) => Known.GetOrAdd(path, static path =>
        Open($"art/{path}.svg") ?? Open($"art/{path}.png") ?? Open($"art/{path}.jpg"));

    /// A picture elsewhere in the content, by the full path of its file.
    public static Picture? At(string file) => Known.GetOrAdd(file, Open);

    static Picture? Open(string file)
    {
        if (ContentFiles.Read(file) is not { } content) return null;
        string source = Convert.ToHexString(SHA256.HashData(content));
        if (Former.TryRemove(file, out var former) && former.source == source) return former;
        var picture = From(file, content);
        picture.source = source;
        if (picture.drawing is { } drawing) picture.prints.Emptied = drawing.ReleaseIfLarge;
        return picture;
    }

    /// The picture in a file. The extension decides about the format.
    public static Picture From(string file, byte[] content) =>
        file.EndsWith(".svg", StringComparison.Ordinal) ? FromSvg(file, content) : FromPixels(file, content);

    /// Files are read again when they are next requested. A file that hasn't changed keeps its picture, so that its pixels aren't
    /// in memory twice.
    public static void Forget()
    {
        foreach (var picture in Known.Values.OfType<Picture>()) Former[picture.Name] = picture;
        Known.Clear();
    }

    /// Releases the pixels that nobody has needed since the last call. They can be created again.
    public static void Tidy()
    {
        Prints.Tidy();
        ScratchPixels.Tidy();
        SparePages.Tidy();
        SKGraphics.PurgeResourceCache();        // removes decoded files of the last screen
    }

    /// Releases its pixels at once. They can be created again.
    public void LetGo() => prints.LetGo();

    /// Called by the image that has shown it.
    internal void Leave() => lastFrame?.Dispose();

    /// A picture that is recorded in a box of this size.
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

    /// <param name="part">Shows only this part. It may reach beyond the edges of the drawing.</param>
    public static Picture FromSvg(string name, byte[] file, SKRect? part = null)
    {
        try
        {
            var size = SvgReader.SizeOf(file);
            var drawing = new SvgDrawing(name, file, file => Read(name, file, size));
            var shown = part ?? SKRect.Create(size);
            return new(name, new(shown.Width, shown.Height),
                (width, height) => Pixels.PaintTogether(width, height, Scaled(drawing.Value, shown, width, height))) { drawing = drawing };
        }
        catch (Exception e) when (e is XmlException or FormatException) { return Damaged(name, e); }
    }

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

    // Workers decode it in the sizes in which it is shown, because decoding a large picture would delay the frame.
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

    // A pale plate, so that a screen still looks complete if a picture is damaged.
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
        if (wanted.IsCompleted || !late || WaitForAll) return wanted.GetAwaiter().GetResult();
        missed?.Add(wanted);
        return prints.Sharpest;
    }

    /// Has a worker start creating the pixels.
    public Task<SKImage> Prepare(Vector2 pixels) => prints.Prepare(pixels);

    SKImage Make(Func<int, int, SKImage> draw, int width, int height)
    {
        try { return Pixels.Weigh(draw(width, height)); }
        catch (Exception e)
        {
            Tell(Name, e);
            return StandIn(width, height);
        }
    }
}
