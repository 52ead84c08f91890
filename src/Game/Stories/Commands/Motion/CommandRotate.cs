/*
 * Registers "rotate" in two forms, a tween and a direct assignment.
 */
using System.Numerics;

namespace Quorvin.Dirarorev;

public sealed class CommandRotate : CommandTween
{
    /// <summary>
    /// Lerp works on the plain numbers: from 350 to 10 degrees, it turns back through 180.
    /// </summary>
    protected override void Register() => AddWay("rotate",
        (arguments, pose) => Tweens.To(pose.Object, () => pose.Angles, angles => pose.Angles = angles, arguments.Angles, arguments.Duration, Vector3.Lerp),
        (arguments, pose) => pose.Angles = arguments.Angles);
}
