namespace Quorvin.GUI;

/// Lets the background go on from one screen to the next as if it were the same.
public sealed class CommonBgController : Component
{
    [Layout] readonly string state = "";

    /// Seconds for one round of that state.
    [Layout] readonly float round = 60;

    protected override void OnEnabled() => Get<Animator>()!.Play(state, (float)(World.Time / round % 1));
}
