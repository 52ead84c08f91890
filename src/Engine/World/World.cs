using System.Collections.Concurrent;
using R3;
using SkiaSharp;

namespace Quorvin.Engine;

/// Everything that runs: the scenes, the clocks, and the frame loop with its fixed order.
public sealed class World
{
    const float LongestStep = 0.1f;

    readonly FrameList frames = new("OnFrame", 1, c => c.Frame());
    readonly FrameList lateFrames = new("OnLateFrame", 2, c => c.LateFrame());
    readonly FrameSteps frameSteps = new();
    readonly ConcurrentQueue<Action> posted = new();
    readonly List<Component> starting = [];
    readonly List<SceneObject> leaving = [];

    public World(int seed = 1)
    {
        SKGraphics.Init();      // without this, Skia would draw as on the oldest processors
        Current = this;
        Random = new(seed);
        Focus = new(DrawList, Keys);
        Pointer = new(DrawList, Focus);
        Input = new(Pointer, Keys, Focus);
        ObservableSystem.DefaultTimeProvider = Clock;
        ObservableSystem.DefaultFrameProvider = frameSteps;
        ObservableSystem.RegisterUnhandledExceptionHandler(e => Current.Report(e));
    }

    /// The running world. A test creates its own before it starts.
    public static World Current { get; private set; } = null!;

    public GameClock Clock { get; } = new();
    public Scenes Scenes { get; } = new();
    public SequenceRunner Sequences { get; } = new();
    public Callbacks Callbacks { get; } = new();
    public Arranger Arranger { get; } = new();
    public TweenRunner Tweens { get; } = new();
    public AnimatorRunner Animators { get; } = new();
    public Keys Keys { get; } = new();
    public Focus Focus { get; }
    public Pointer Pointer { get; }
    public InputQueue Input { get; }
    public Mixer Sound { get; } = new();
    public Random Random { get; }

    /// Everything visible, for drawing and for the pointer.
    public DrawList DrawList { get; } = new();

    /// Pixels for each unit of the reference screen, for everything that caches pixels.
    public float PixelScale
    {
        get;
        internal set
        {
            field = value;
            DrawList.Forget();
        }
    } = 1;

    /// The visible area in units of the reference screen. It is larger than the screen if the window has another shape.
    public SKRect View
    {
        get;
        internal set
        {
            field = value;
            DrawList.Forget();
        }
    } = new(0, 0, Screen.Width, Screen.Height);

    /// Seconds of game time since the start. A slow frame adds a tenth of a second at most.
    public double Time { get; private set; }
    public double RealTime { get; private set; }
    public float Delta { get; private set; }
    public long Frame { get; private set; }

    /// How long a frame waits for a worker. In a window it never does; in a test it waits, so that the result is repeatable.
    public TimeSpan Patience { get; set; }

    /// The frames are drawn. Otherwise pictures are only created on request.
    public bool Drawn { get; private set; }

    /// The window keeps its last frame until this real time, to hide a screen that is being set up.
    public double StillUntil { get; set; }

    /// Returns the current content of the window, or null without one.
    public Func<SKImage?> LastFrame { get; internal set; } = () => null;

    /// The intended number of frames a second.
    public int FrameRate { get; set; } = 60;

    /// The player has minimized the window (true) or restored it.
    public event Action<bool>? Paused;
    public event Action? Quitting;

    public void Pause(bool paused) => Paused?.Invoke(paused);
    public void Quit() => Quitting?.Invoke();

    /// Closes the window after this frame.
    public void Leave() => Leaving = true;
    public bool Leaving { get; private set; }

    /// An exception wasn't caught by a hook, callback, stream or sequence. Without a listener it is logged.
    public event Action<Exception, string>? Failed;

    public void Report(Exception e, SceneObject? at = null)
    {
        string place = at?.Path ?? "";
        if (Failed is { } failed) failed(e, place);
        else Log.Error(place == "" ? $"{e}" : $"{place}: {e}");
    }

    /// Runs an action from another thread in the next frame.
    public void Post(Action action) => posted.Enqueue(action);

    /// Loads the first scene, and runs the game's start-up hooks before and after.
    public Scene Start(string scene)
    {
        StartUpAttribute.Run(StartUp.BeforeFirstScene);
        var first = Scenes.Load(scene);
        StartUpAttribute.Run(StartUp.AfterFirstScene);
        return first;
    }

    /// Runs one frame. Components rely on this order.
    public void Step(float seconds, Action? draw = null)
    {
        Drawn = draw != null;
        Frame++;
        Delta = Math.Min(seconds, LongestStep);
        Time += Delta;
        RealTime += seconds;
        Clock.Advance(Delta);
        Sound.Step(seconds);
        frameSteps.BeginFrame();

        RunPosted();
        Input.Deliver();
        RunStarts();
        frames.Run();
        Callbacks.Run(Time);
        frameSteps.Run();
        Clock.RunTimers();
        Sequences.Ask(endOfFrame: false);
        Tweens.Step(Delta);
        Animators.Step(Delta);
        lateFrames.Run();
        Arranger.Run();
        DrawList.Collect(Scenes);
        draw?.Invoke();
        Sequences.Ask(endOfFrame: true);
        DestroyLeaving();
    }

    internal void Enter(Component component)
    {
        if (!component.HasStarted) starting.Add(component);
        frames.Enter(component);
        lateFrames.Enter(component);
    }

    internal void DestroyLater(SceneObject thing) => leaving.Add(thing);

    void RunPosted()
    {
        for (int left = posted.Count; left > 0 && posted.TryDequeue(out var action); left--)
            try { action(); }
            catch (Exception e) { Report(e); }
    }

    // The list may grow meanwhile: components that a started hook creates start in the same frame.
    void RunStarts()
    {
        for (int i = 0; i < starting.Count; i++)
            if (starting[i] is { Running: true, HasStarted: false } component) component.Start();
        starting.Clear();
    }

    void DestroyLeaving()
    {
        for (int i = 0; i < leaving.Count; i++) leaving[i].DestroyNow();
        leaving.Clear();
    }
}
