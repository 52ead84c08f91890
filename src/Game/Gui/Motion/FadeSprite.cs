/*
 * Sets the visual to startColor and, on each FadeStart, tweens it linearly from there to endColor,
 * or jumps there if the time isn't above 0.
 */
using SkiaSharp;

namespace Quorvin.GUI;

/// Fades the colour of the visual beside it, when it is told to.
public sealed class FadeSprite : Component
{
    Tween? fading;

    [Layout] readonly SKColor startColor = SKColors.White, endColor = SKColors.White;
    [Layout] float fadeTime;

    protected override void OnStarted() => Get<Visual>()!.Colour = startColor;

    public void FadeStart()
    {
        // A tween still running would keep writing its own colour over the new fade.
        fading?.Kill();
        var image = Get<Visual>()!;
        image.Colour = startColor;
        if (fadeTime > 0) fading = image.ColourTo(endColor, fadeTime).Ease(Ease.Linear);
        else image.Colour = endColor;
    }

    public void FadeStart(float fadeTime_)
    {
        // The time is kept for later calls without an argument.
        fadeTime = fadeTime_;
        FadeStart();
    }
}
