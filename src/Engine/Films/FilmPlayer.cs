namespace Quorvin.Engine;

/// Plays animated scenes like films. A film is a layout as large as the screen, whose animator ends in the state "End".
public sealed class FilmPlayer : Component
{
    const string LastState = "End";

    const double LongestWait = 1.5;

    SceneObject? scene;
    Task pictures = Task.CompletedTask;
    double patientUntil;
    Animator? animator;

    /// The file of the film; empty if there is none.
    public string Url { get; set; } = "";

    /// The parent in which it is shown, as large as fits.
    public SceneObject? Target { get; set; }

    public bool IsPrepared => scene.Alive();

    /// The pictures are ready, too, or have taken too long to wait for.
    public bool IsReady => IsPrepared && (pictures.IsCompleted || World.RealTime >= patientUntil);

    public bool IsPlaying { get; private set; }

    /// The last picture stays visible.
    public bool HasEnded { get; private set; }

    /// Reads the whole file and creates the scene. <see cref="Play"/> starts it.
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
            pictures = HeadStart.DrawPictures(scene, inactive: true);      // some are only visible for a moment
            patientUntil = World.RealTime + LongestWait;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException
            or LayoutException) { Log.Error($"The film {Url} cannot be shown: {e.Message}"); }
    }

    public void Play()
    {
        if (!IsPrepared || IsPlaying) return;
        (IsPlaying, HasEnded, scene!.Active) = (true, false, true);
    }

    /// Returns to the beginning and hides everything.
    public void Stop()
    {
        (IsPlaying, HasEnded) = (false, false);
        if (IsPrepared) scene!.Active = false;
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        var box = scene!.Parent!.Rect.Size;
        scene.Rect.Scale = new(Math.Min(box.X / Screen.Width, box.Y / Screen.Height));
        if (animator == null || animator.Is(LastState)) (IsPlaying, HasEnded) = (false, true);
    }

    protected override void OnDestroyed() => scene?.Destroy();
}
