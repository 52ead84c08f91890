/*
 * Registers "move" in two forms, a tween over the duration and a direct assignment.
 */
using System.Numerics;

namespace Quorvin.Dirarorev;

public sealed class CommandMove : CommandTween
{
    protected override void Register() => AddWay("move",
        (arguments, pose) => pose.Rect.MoveTo(Goal(arguments, pose), arguments.Duration),
        (arguments, pose) => pose.Rect.Position = Goal(arguments, pose));

    /// <summary>
    /// Both forms share this goal; the edge offset is 0 unless anchor is 0 or 1.
    /// </summary>
    static Vector2 Goal(Arguments arguments, Pose pose) => arguments.Point + CommandCommon.ToEdge(pose.Object, arguments);
}
