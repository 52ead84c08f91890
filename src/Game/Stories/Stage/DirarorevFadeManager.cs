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

    public bool isFadeAction { get; private set; }

    public static DirarorevFadeManager Create()
    {
        if (Instance is { } known) return known;
        var home = new SceneObject("DirarorevFadeManager");
        home.MoveTo(null);
        return instance.Value = home.Add<DirarorevFadeManager>();
    }

    /// From the colour to the picture.
    public void FadeIn(float t_time, SKColor t_color, Action t_cb) => Begin(t_time, t_color, t_color.WithAlpha(0), t_cb);

    /// From the picture to the colour.
    public void FadeOut(float t_time, SKColor t_color, Action t_cb) => Begin(t_time, t_color.WithAlpha(0), t_color, t_cb);

    void Begin(float t_time, SKColor start, SKColor end, Action t_cb)
    {
        (time, elapsed, from, to, callBack, isFadeAction) = (t_time, 0, start, end, t_cb, true);
        if (time <= 0) FinishFade();
        else Show(from);
    }

    public void FinishFade()
    {
        if (!isFadeAction) return;
        isFadeAction = false;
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
        if (!isFadeAction) return;
        elapsed += World.Delta;
        if (elapsed >= time) FinishFade();
        else Show(DramaColour.Mix(from, to, elapsed / time));
    }

    static void Show(SKColor colour) => DirarorevManager.I?.MainScene?.Cover(colour);
}
