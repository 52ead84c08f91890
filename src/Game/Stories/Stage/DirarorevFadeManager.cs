using SkiaSharp;

namespace Quorvin.Dirarorev;

/// Covers the whole drama with a color, and removes it again.
public sealed class DirarorevFadeManager : Component
{
    static readonly PerWorld<DirarorevFadeManager?> Current = new(() => null);

    SKColor from, to;
    float time, elapsed;
    Action? callBack;

    public static DirarorevFadeManager? Instance => Current.Value.Alive() ? Current.Value : null;

    public bool IsFading { get; private set; }

    public static DirarorevFadeManager Create()
    {
        if (Instance is { } known) return known;
        var home = new SceneObject("DirarorevFadeManager");
        home.MoveTo(null);
        return Current.Value = home.Add<DirarorevFadeManager>();
    }

    /// From the color to the picture.
    public void FadeIn(float seconds, SKColor color, Action done) => Begin(seconds, color, color.WithAlpha(0), done);

    /// From the picture to the color.
    public void FadeOut(float seconds, SKColor color, Action done) => Begin(seconds, color.WithAlpha(0), color, done);

    void Begin(float seconds, SKColor start, SKColor end, Action done)
    {
        (time, elapsed, from, to, callBack, IsFading) = (seconds, 0, start, end, done, true);
        if (time <= 0) FinishFade();
        else Show(from);
    }

    public void FinishFade()
    {
        if (!IsFading) return;
        IsFading = false;
        Show(to);
        callBack?.Invoke();
    }

    // A minimized window draws nothing, but time passes: the fade is complete when the player returns.
    protected override void OnCreated() => World.Paused += Complete;
    protected override void OnDestroyed() => World.Paused -= Complete;

    void Complete(bool paused)
    {
        if (!paused) FinishFade();
    }

    protected override void OnFrame()
    {
        if (!IsFading) return;
        elapsed += World.Delta;
        if (elapsed >= time) FinishFade();
        else Show(DramaColor.Mix(from, to, elapsed / time));
    }

    static void Show(SKColor color) => DirarorevManager.I?.MainScene?.Cover(color);
}
