using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quorvin.Engine;

/// The pixels of a picture, in each of the sizes in which it is shown. Workers create them.
sealed class Prints
{
    const int Most = 4, Largest = 4096;

    /// Late pictures have a low priority, because nobody waits for them.
    static readonly TaskScheduler Patient =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler;

    // Those that can be created again.
    static readonly ConditionalWeakTable<Prints, object?> Drawn = [];

    static int tidied, arrived;
    static long released;

    readonly Func<int, int, SKImage> draw;
    readonly bool late, anySize;
    readonly List<Print> prints = [];       // locked, because workers prepare pictures, too
    readonly List<Leftover> leftovers = [];
    int version;

    /// <param name="late">Takes so long that nobody waits for it.</param>
    public Prints(Func<int, int, SKImage> draw, bool late) => (this.draw, this.late) = (draw, late);

    /// The same pixels for all sizes.
    public Prints(SKImage image)
    {
        (draw, anySize) = ((_, _) => image, true);
        prints.Add(new(image.Width, image.Height, Task.FromResult(image)));
    }

    /// Counts the late pictures that have arrived.
    public static int Arrived => Volatile.Read(ref arrived);

    /// Released bytes for which the garbage collector still has to be called.
    public static long Released { get => Volatile.Read(ref released); set => Volatile.Write(ref released, value); }

    /// Called when all pixels have been released.
    public Action? Emptied { get; set; }

    /// Increases whenever new pixels have arrived.
    public int Version => Volatile.Read(ref version);

    /// Includes pixels that are still being created.
    public long Bytes
    {
        get
        {
            long sum = 0;
            lock (prints)
                foreach (var print in prints) sum += print.Bytes;
            return sum;
        }
    }

    /// Those of the largest size that is ready.
    public SKImage? Sharpest
    {
        get
        {
            lock (prints) return prints.Where(static print => print.Image.IsCompleted).MaxBy(static print => print.Width)?.Image.GetAwaiter().GetResult();
        }
    }

    /// The size for which the image was created. Null if it isn't one of these.
    public (int Width, int Height)? SizeOf(SKImage image)
    {
        lock (prints)
            return prints.Find(print => print.Image.IsCompletedSuccessfully && print.Image.Result == image) is { } found ? (found.Width, found.Height) : null;
    }

    /// Has a worker start creating the pixels.
    public Task<SKImage> Prepare(Vector2 size)
    {
        lock (prints)
        {
            foreach (var print in prints)
                if (anySize || Fits(print.Width, print.Height, size))
                {
                    print.LastWanted = tidied;
                    return print.Image;
                }
            if (TakeLeftover(size) is { } known) return known;
            int width = Math.Clamp((int)MathF.Ceiling(size.X), 1, Largest), height = Math.Clamp((int)MathF.Ceiling(size.Y), 1, Largest);
            var made = Task.Factory.StartNew(() => draw(width, height), default, TaskCreationOptions.DenyChildAttach, late ? Patient : TaskScheduler.Default);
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
        if (prints.Count == Most && prints[0] is var oldest) LetGo(print => print == oldest);
        prints.Add(made);
        if (!late) Drawn.TryAdd(this, null);
    }

    // Reuses released pixels that are still shown somewhere or haven't been collected yet. Otherwise they would be in memory
    // twice.
    Task<SKImage>? TakeLeftover(Vector2 size)
    {
        foreach (var old in leftovers)
            if (Fits(old.Width, old.Height, size) && old.Image.TryGetTarget(out var image))
            {
                leftovers.Remove(old);
                var print = new Print(old.Width, old.Height, Task.FromResult(image));
                Add(print);
                return print.Image;
            }
        return null;
    }

    /// Releases the pixels that nobody has needed since the last call. They can be created again.
    public static void Tidy()
    {
        foreach (var (prints, _) in Drawn) prints.LetGo(static print => print.LastWanted < tidied);
        tidied++;
    }

    /// Releases all pixels that can be created again.
    public void LetGo()
    {
        if (!anySize) LetGo(static _ => true);
    }

    void LetGo(Predicate<Print> which)
    {
        lock (prints)
        {
            leftovers.RemoveAll(static old => !old.Image.TryGetTarget(out _));
            foreach (var print in prints)
                if (which(print) && print.Image.IsCompletedSuccessfully)
                {
                    leftovers.Add(new(print.Width, print.Height, new(print.Image.Result)));
                    Interlocked.Add(ref released, print.Bytes);
                }
            prints.RemoveAll(which);
            if (prints.Count == 0) Emptied?.Invoke();
        }
    }

    // Slightly larger pixels are accepted, too, so that a growing picture isn't redrawn in every frame.
    static bool Fits(int width, int height, Vector2 wanted) => Fits(width, wanted.X) && Fits(height, wanted.Y);
    static bool Fits(int pixels, float wanted) => pixels >= wanted - 0.01f && pixels <= wanted * 1.4f + 1;

    /// Pixels that were released.
    sealed record Leftover(int Width, int Height, WeakReference<SKImage> Image);

    /// The pixels in one size.
    sealed record Print(int Width, int Height, Task<SKImage> Image)
    {
        long bytes;

        public int LastWanted { get; set; } = tidied;

        /// While it is being created, the size of the whole picture counts.
        public long Bytes =>
            bytes > 0 ? bytes : Image.IsCompletedSuccessfully && Pixels.WeightOf(Image.Result) is { } weight ? bytes = weight : 4L * Width * Height;
    }
}
