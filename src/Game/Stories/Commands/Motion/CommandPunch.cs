namespace Quorvin.Dirarorev;

/// Pushes an object, which swings back.
public sealed class CommandPunch : CommandTween
{
    protected override void Register()
    {
        AddTween("punchPosition", (a, pose) => pose.Rect.PunchPosition(a.Point, a.Duration, Vibrato(a), Elasticity(a)));
        AddTween("punchRotation", (a, pose) => pose.Rect.PunchRotation(a.Angles.Z, a.Duration, Vibrato(a), Elasticity(a)));
        AddTween("punchScale", (a, pose) => pose.Rect.PunchScale(a.Point, a.Duration, Vibrato(a), Elasticity(a)));
    }

    static int Vibrato(Arguments arguments) => arguments.Int("vibrato", 16);

    // Values above 1 would throw objects off the stage.
    static float Elasticity(Arguments arguments) => Math.Min(1, arguments.Float("elasticity", 90));
}
