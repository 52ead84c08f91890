using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Runs the game without a window. Clocks only advance with <see cref="Step"/>, and an error inside the game is thrown by the
/// step in which it happened.
public sealed class TestHost
{
    const float FrameTime = 1 / 60f;
    static readonly string Folders = Path.Combine(Path.GetTempPath(), $"quorvin-tests-{Environment.ProcessId}");
    static int count;

    readonly List<Exception> failures = [];

    static TestHost() => AppDomain.CurrentDomain.ProcessExit += (_, _) =>
    {
        try
        {
            if (Directory.Exists(Folders)) Directory.Delete(Folders, true);
        }
        catch (IOException) { }     // A worker is still writing. What remains is in the system's temporary folder.
    };

    /// A test that continues after a restart passes the data folder of the host before.
    public TestHost(int seed = 1, string? dataFolder = null)
    {
        DataFolder.Root = dataFolder ?? Path.Combine(Folders, $"{++count}");
        World = new(seed) { Patience = TimeSpan.FromSeconds(10) };
        World.Failed += (e, place) => failures.Add(place == "" ? e : new InvalidOperationException($"{place}: {e.Message}", e));
    }

    public World World { get; }

    /// A window with another shape shows more than the screen, which stays in its center.
    public void Resize(float width, float height)
    {
        float scale = Math.Min(width / Screen.Width, height / Screen.Height);
        var (x, y) = ((width / scale - Screen.Width) / 2, (height / scale - Screen.Height) / 2);
        World.View = new(-x, -y, Screen.Width + x, Screen.Height + y);
    }

    /// Shows a small layout on a canvas.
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

    /// Presses and releases the pointer on the active object with that name. It mustn't be covered.
    public void Tap(string name, float seconds = FrameTime)
    {
        World.Input.Move(PlaceOf(name));
        World.Input.Press();
        Seconds(seconds);
        World.Input.Lift();
        Step();
    }

    public void Drag(string name, float right, float up, int frames = 10)
    {
        var from = PlaceOf(name);
        World.Input.Move(from);
        World.Input.Press();
        for (int i = 1; i <= frames; i++)
        {
            World.Input.Move(from + new Vector2(right, up) * i / frames);
            Step();
        }
        World.Input.Lift();
        Step();
    }

    public void Key(Key key, bool shift = false, bool command = false)
    {
        World.Input.PressKey(key, shift, command);
        World.Input.LiftKey(key);
        Step();
    }

    public void Type(string text)
    {
        World.Input.Type(text);
        Step();
    }

    /// The names of everything that can be pressed.
    public IEnumerable<string> Buttons =>
        World.Scenes.All.SelectMany(scene => scene.Roots).SelectMany(root => root.AllInChildren<Button>()).Select(button => button.Object.Name).Distinct();

    public bool Shows(string name) => All(name).Any();

    /// The first active object with that name.
    public SceneObject Find(string name) => All(name).FirstOrDefault() ?? throw new InvalidOperationException($"There is no active object '{name}'");

    IEnumerable<SceneObject> All(string name) => World.Scenes.All.SelectMany(scene => scene.Roots).SelectMany(root => All(root, name));

    static IEnumerable<SceneObject> All(SceneObject thing, string name)
    {
        if (!thing.Active) yield break;
        if (thing.Name == name) yield return thing;
        foreach (var child in thing.Children)
            foreach (var found in All(child, name)) yield return found;
    }

    // If there are several with that name, such as the buttons of two dialogs, the uncovered one is meant.
    Vector2 PlaceOf(string name)
    {
        World.Arranger.Run();
        World.DrawList.Collect(World.Scenes);       // includes what the test has just changed
        Find(name);
        string covered = $"'{name}' does not take the pointer";
        foreach (var item in World.DrawList.Items)
        {
            if (!IsIn(item.Visual.Object, name)) continue;
            var middle = Screen.Flip(Vector2.Transform(item.Size / 2, item.Matrix));
            var hit = World.DrawList.At(middle);
            if (IsIn(hit, name)) return middle;
            if (hit != null) covered = $"'{name}' is covered by '{hit.Path}'";
        }
        throw new InvalidOperationException(covered);
    }

    static bool IsIn(SceneObject? thing, string name)
    {
        for (; thing != null; thing = thing.Parent)
            if (thing.Name == name) return true;
        return false;
    }

    /// A picture of the current screen. The same steps give exactly the same pixels.
    public SKImage Picture(float scale = 1)
    {
        World.DrawList.Collect(World.Scenes);       // includes what the test has just changed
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
