namespace Quorvin.GUI;

/// Fades its object. What cannot be seen lets the pointer through.
public sealed class AnimFade : AnimDuration
{
    Group Group => field.Alive() ? field : field = Object.GetOrAdd<Group>();

    protected override void UpdateAnimation(float easedTime)
    {
        Group.Alpha = easedTime;
        Group.TakesInput = easedTime > 0;
    }
}
