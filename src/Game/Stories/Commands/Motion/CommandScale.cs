/*
 * Registers "scale" in two forms, a tween and a direct assignment.
 */
using System.Numerics;

namespace Quorvin.Dirarorev;

public sealed class CommandScale : CommandTween
{
    /// <summary>
    /// The goal is absolute, and a missing x or y counts as 0.
    /// </summary>
    protected override void Register() => AddWay("scale",
        (arguments, pose) => Tweens.To(pose.Object, () => pose.Scale, scale => pose.Scale = scale, arguments.Point, arguments.Duration, Vector2.Lerp),
        (arguments, pose) => pose.Scale = arguments.Point);
}
