namespace Quorvin.Spine;

/// One animation of a list.
public sealed class SpineAnimationParam
{
    [Layout] public string animationName = "";
    [Layout] public bool isLoop;
    [Layout] public float startTime; // seconds into the animation at which it begins
}
