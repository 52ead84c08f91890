/*
 * Scales its object from scaleFrom to scaleTo with the eased progress, and back in reverse.
 */
using System.Numerics;

namespace Quorvin.GUI;

public sealed class AnimScale : AnimDuration
{
    [Layout] readonly Vector2 scaleFrom = Vector2.One, scaleTo = Vector2.One;

    protected override void UpdateAnimation(float easedTime) => Rect.Scale = Vector2.Lerp(scaleFrom, scaleTo, Math.Clamp(easedTime, 0, 1));
}
