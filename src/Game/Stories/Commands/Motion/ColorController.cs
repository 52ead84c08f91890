using SkiaSharp;

namespace Quorvin.Dirarorev;

/// Fades the colour of its object: a picture, a text or what a camera clears to.
public sealed class ColorController : Component
{
    SKColor colFrom, colTo;
    float duration, fTimer;

    public bool IsRunning { get; private set; }

    /// The colour at the end of the fade.
    public SKColor GetOriginalColor => colTo;

    SKColor Shown
    {
        get => Object.Get<Visual>()?.Colour ?? Object.Get<Camera>()?.Clear ?? SKColors.White;
        set
        {
            if (Object.Get<Visual>() is { } visual) visual.Colour = value;
            else if (Object.Get<Camera>() is { } camera) camera.Clear = value;
        }
    }

    public void ParseExecute(SKColor to, float seconds, bool bIsSkip)
    {
        if (Object.Get<Visual>() == null && Object.Get<Camera>() == null) CoreDebug.LogError("[ColorController] Object Color not supported!!");
        (colFrom, colTo, duration, fTimer, IsRunning) = (Shown, to, seconds, 0, true);
        if (bIsSkip) EndTween();
    }

    public void EndTween()
    {
        IsRunning = false;
        Shown = colTo;
    }

    protected override void OnFrame()
    {
        if (!IsRunning) return;
        fTimer += World.Delta;
        if (fTimer >= duration) EndTween();
        else Shown = DramaColour.Mix(colFrom, colTo, fTimer / duration);
    }
}
