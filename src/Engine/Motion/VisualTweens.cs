/*
 * Builds tweens for a group's alpha and a visual's color by handing To a getter, a setter and a
 * blend function.
 */
using SkiaSharp;

namespace Quorvin.Engine;

public static partial class Tweens
{
    public static Tween FadeTo(this Group group, float to, float seconds) =>
        To(group.Object, () => group.Alpha, v => group.Alpha = v, to, seconds, float.Lerp);

    /// <summary>
    /// Needs its own blend function, because float.Lerp can't take an SKColor.
    /// </summary>
    public static Tween ColorTo(this Visual visual, SKColor to, float seconds) =>
        To(visual.Object, () => visual.Color, v => visual.Color = v, to, seconds, Theme.Toward);
}
