using SkiaSharp;

namespace Quorvin.Engine;

/// Plays the game without a window. Clocks move only with <see cref="Step"/>, and whatever goes wrong inside
/// the game comes out of the step in which it happened.
public sealed class TestHost
{
    const float FrameTime = 1 / 60f;
    static readonly string Folders = Path.Combine(Path.GetTempPath(), $"quorvin-tests-{Environment.ProcessId}");
    static int count;

    readonly List<Exception> failures = [];

    static TestHost() => AppDomain.CurrentDomain.ProcessExit += (_, _) =>
    {
        if (Directory.Exists(Folders)) Directory.Delete(Folders, true);
    };

    /// A test that goes on after a restart names the data folder of the host before it.
    public TestHost(int seed = 1, string? dataFolder = null)
    {
        DataFolder.Root = dataFolder ?? Path.Combine(Folders, $"{++count}");
        World = new(seed) { Patience = TimeSpan.FromSeconds(10) };
        World.Failed += (e, place) => failures.Add(place == "" ? e : new InvalidOperationException($"{place}: {e.Message}", e));
    }

    public World World { get; }

    /// Brings a small layout to life on a canvas.
    public SceneObject Show(string xml)
    {
        var canvas = World.Scenes.Find<Canvas>()?.Object ?? Layouts.Parse("<Canvas />").Copy();
        var shown = Layouts.Parse(xml).Copy(canvas);
        Check();
        return shown;
    }

    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            World.Step(FrameTime);
            Check();
        }
    }

    public void Seconds(float seconds) => Step((int)MathF.Ceiling(seconds / FrameTime));

    public void Until(Func<bool> condition, int mostFrames = 600)
    {
        for (int i = 0; !condition(); i++)
        {
            if (i == mostFrames) throw new TimeoutException($"Not reached in {mostFrames} frames");
            Step();
        }
    }

    /// What a player would see now. Pictures from the same steps are equal to the pixel.
    public SKImage Picture(float scale = 1)
    {
        World.DrawList.Collect(World.Scenes);       // what the test has just changed counts, too
        var picture = Renderer.Snapshot(World, scale);
        Check();
        return picture;
    }

    public void SavePicture(string file, float scale = 1)
    {
        using var picture = Picture(scale);
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }

    void Check()
    {
        if (failures.Count == 0) return;
        var all = failures.ToArray();
        failures.Clear();
        throw new AggregateException(all);
    }
}
