/*
 * Registers "move" with two actions: one glides to the point over the duration, the other sets the
 * position at once.
 */
using System.Numerics;

namespace Quorvin.Dirarorev;

public sealed class CommandMove : CommandTween
{
    protected override void Register() => AddWay("move",
        (arguments, pose) => pose.Rect.MoveTo(arguments.Point, arguments.Duration),
        (arguments, pose) => pose.Rect.Position = arguments.Point);
}
