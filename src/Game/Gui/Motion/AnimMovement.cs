/*
 * Slides its object from moveFrom to moveTo with the eased progress, and back in reverse.
 */
using System.Numerics;

namespace Quorvin.GUI;

public sealed class AnimMovement : AnimDuration
{
    [Layout] readonly Vector2 moveFrom, moveTo;

    protected override void UpdateAnimation(float easedTime) => Rect.Position = Vector2.Lerp(moveFrom, moveTo, Math.Clamp(easedTime, 0, 1));
}
