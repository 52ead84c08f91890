namespace Quorvin.Engine;

/// Plays drawn scenes like films. A film is a layout as large as the screen whose animator comes to the state "End".
public sealed class FilmPlayer : Component
{
    const string LastState = "End";

    readonly List<(Animator Animator, float Speed)> held = [];
    SceneObject? scene;
    Animator? animator;

    /// The file of the film; empty when there is none.
    public string Url { get; set; } = "";

    /// Where it is shown, as large as fits.
    public SceneObject? Target { get; set; }

    public bool IsPrepared => scene.Alive();
    public bool IsPlaying { get; private set; }

    /// Also at the end, where the last picture stays.
    public bool IsPaused { get; private set; }

    /// Those shown so far.
    public long FramesShown { get; private set; }

    /// Reads the whole file and makes the scene, which begins with <see cref="Play"/>.
    public void Prepare()
    {
        Stop();
        scene?.DestroyNow();
        scene = null;
        if (Url == "") return;
        try
        {
            var film = Layouts.Parse(File.ReadAllText(Url));
            film.Active = false;
            scene = film.Copy(Target ?? Object);
            animator = scene.Get<Animator>();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException
            or LayoutException) { Log.Error($"The film {Url} cannot be shown: {e.Message}"); }
    }

    public void Play()
    {
        if (!IsPrepared || IsPlaying) return;
        (IsPlaying, IsPaused, scene!.Active) = (true, false, true);
        Hold(false);
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        (IsPlaying, IsPaused) = (false, true);
        Hold(true);
    }

    /// Back to the beginning, with nothing to be seen.
    public void Stop()
    {
        (IsPlaying, IsPaused, FramesShown) = (false, false, 0);
        if (!IsPrepared) return;
        Hold(false);
        scene!.Active = false;
    }

    void Hold(bool still)
    {
        foreach (var (part, speed) in held) part.Speed = speed;
        held.Clear();
        foreach (var particles in scene!.AllInChildren<Particles>()) particles.Frozen = still;
        if (!still) return;
        foreach (var part in scene.AllInChildren<Animator>())
        {
            held.Add((part, part.Speed));
            part.Speed = 0;
        }
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        FramesShown++;
        var box = scene!.Parent!.Rect.Size;
        scene.Rect.Scale = new(Math.Min(box.X / Screen.Width, box.Y / Screen.Height));
        if (animator == null || animator.Is(LastState)) (IsPlaying, IsPaused) = (false, true);
    }

    protected override void OnDestroyed() => scene?.Destroy();
}
