/*
 * Moves a color from start to end a little in each frame, from ParseExecute until EndTween, which
 * sets the exact end color.
 */
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// Fades the color of its object: a picture, a text or the background of a camera.
public sealed class ColorController : Component
{
    SKColor start, end;
    float duration, elapsed;

    public bool IsRunning { get; private set; }

    /// The color at the end of the fade.
    public SKColor GetOriginalColor => end;

    SKColor Shown
    {
        // A picture or text takes precedence over a camera; white is used if there is neither.
        get => Object.Get<Visual>()?.Color ?? Object.Get<Camera>()?.Clear ?? SKColors.White;
        set
        {
            if (Object.Get<Visual>() is { } visual) visual.Color = value;
            else if (Object.Get<Camera>() is { } camera) camera.Clear = value;
        }
    }

    /// <summary>
    /// Starts from the color now shown, so a call during a fade continues from there to the new
    /// goal.
    /// </summary>
    public void ParseExecute(SKColor to, float seconds, bool skips)
    {
        if (Object.Get<Visual>() == null && Object.Get<Camera>() == null) CoreDebug.LogError("[ColorController] Object Color not supported!!");
        (start, end, duration, elapsed, IsRunning) = (Shown, to, seconds, 0, true);
        if (skips) EndTween();
    }

    public void EndTween()
    {
        IsRunning = false;
        Shown = end;
    }

    protected override void OnFrame()
    {
        if (!IsRunning) return;
        elapsed += World.Delta;
        // Ending first also keeps a duration of 0 out of the division; at 0.5 of 2 seconds, the
        // mix is 0.25.
        if (elapsed >= duration) EndTween();
        else Shown = DramaColor.Mix(start, end, elapsed / duration);
    }
}
