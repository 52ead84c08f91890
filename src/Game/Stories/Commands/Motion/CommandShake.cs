/*
 * Registers shakes for position, rotation and scale, which share their defaults for vibrato and
 * randomness.
 */
namespace Quorvin.Dirarorev;

/// Shakes an object with decreasing strength.
public sealed class CommandShake : CommandTween
{
    protected override void Register()
    {
        AddTween("shakePosition", (a, pose) => pose.Rect.ShakePosition(a.Point, a.Duration, Vibrato(a), Randomness(a)));
        // Only the z angle is used; x and y have no effect here.
        AddTween("shakeRotation", (a, pose) => pose.Rect.ShakeRotation(a.Angles.Z, a.Duration, Vibrato(a), Randomness(a)));
        AddTween("shakeScale", (a, pose) => pose.Rect.ShakeScale(a.Point, a.Duration, Vibrato(a), Randomness(a)));
    }

    /// <summary>
    /// Without the argument, a shake gets 16, as in CommandPunch.
    /// </summary>
    static int Vibrato(Arguments arguments) => arguments.Int("vibrato", 16);
    static float Randomness(Arguments arguments) => arguments.Float("randomness", 90);
}
