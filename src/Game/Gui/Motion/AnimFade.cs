namespace Quorvin.GUI;

/// Fades its object. While it is invisible, it doesn't block the pointer.
public sealed class AnimFade : AnimDuration
{
    Group Group => field.Alive() ? field : field = Object.GetOrAdd<Group>();

    protected override void UpdateAnimation(float easedTime)
    {
        Group.Alpha = easedTime;
        Group.TakesInput = easedTime > 0;
    }
}
