using SkiaSharp;

namespace Quorvin.Engine;

public static partial class Tweens
{
    public static Tween FadeTo(this Group group, float to, float seconds) =>
        To(group.Object, () => group.Alpha, v => group.Alpha = v, to, seconds, float.Lerp);

    public static Tween FadeTo(this Visual visual, float to, float seconds) =>
        To(visual.Object, () => visual.Colour.Alpha / 255f, v => visual.Colour = visual.Colour.WithAlpha(Part(v * 255)), to, seconds, float.Lerp);

    public static Tween ColourTo(this Visual visual, SKColor to, float seconds) =>
        To(visual.Object, () => visual.Colour, v => visual.Colour = v, to, seconds, Blend);

    // An easing may lead beyond the end of what a colour can be.
    static byte Part(float value) => (byte)Math.Clamp(value + 0.5f, 0, 255);

    static SKColor Blend(SKColor a, SKColor b, float t) => new(Part(float.Lerp(a.Red, b.Red, t)), Part(float.Lerp(a.Green, b.Green, t)),
        Part(float.Lerp(a.Blue, b.Blue, t)), Part(float.Lerp(a.Alpha, b.Alpha, t)));
}
