using SkiaSharp;

namespace Quorvin.Dirarorev;

/// Lays a colour over the whole drama and takes it away again.
public sealed class DirarorevFadeManager : Component
{
    static readonly PerWorld<DirarorevFadeManager?> instance = new(() => null);

    SKColor from, to;
    float time, elapsed;
    Action? callBack;

    public static DirarorevFadeManager? Instance => instance.Value.Alive() ? instance.Value : null;

    public bool IsFading { get; private set; }

    public static DirarorevFadeManager Create()
    {
        if (Instance is { } known) return known;
        var home = new SceneObject("DirarorevFadeManager");
        home.MoveTo(null);
        return instance.Value = home.Add<DirarorevFadeManager>();
    }

    /// From the colour to the picture.
    public void FadeIn(float seconds, SKColor colour, Action done) => Begin(seconds, colour, colour.WithAlpha(0), done);

    /// From the picture to the colour.
    public void FadeOut(float seconds, SKColor colour, Action done) => Begin(seconds, colour.WithAlpha(0), colour, done);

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

    // A minimised window draws nothing, but time goes on: the fade is complete on return.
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
        else Show(DramaColour.Mix(from, to, elapsed / time));
    }

    static void Show(SKColor colour) => DirarorevManager.I?.MainScene?.Cover(colour);
}
