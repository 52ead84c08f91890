namespace Quorvin.GUI;

/// Continues the animation of the background from one screen to the next.
public sealed class CommonBgController : Component
{
    [Layout] readonly string state = "";

    /// Seconds per cycle.
    [Layout] readonly float round = 60;

    protected override void OnEnabled() => Get<Animator>()!.Play(state, (float)(World.Time / round % 1));
}
