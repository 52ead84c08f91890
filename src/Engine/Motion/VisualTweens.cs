using SkiaSharp;

namespace Quorvin.Engine;

public static partial class Tweens
{
    public static Tween FadeTo(this Group group, float to, float seconds) =>
        To(group.Object, () => group.Alpha, v => group.Alpha = v, to, seconds, float.Lerp);

    public static Tween FadeTo(this Visual visual, float to, float seconds) =>
        To(visual.Object, () => visual.Colour.Alpha / 255f, v => visual.Colour = visual.Colour.WithAlpha((byte)Math.Clamp(v * 255 + 0.5f, 0, 255)), to, seconds, float.Lerp);

    public static Tween ColourTo(this Visual visual, SKColor to, float seconds) =>
        To(visual.Object, () => visual.Colour, v => visual.Colour = v, to, seconds, Theme.Toward);
}
