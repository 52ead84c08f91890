namespace Quorvin.Match;

/// Waits for a moment in an animation. If that never comes, the match goes on after a while.
public sealed class LayoutWait(Func<bool> reached, string complaint) : IWait
{
    const float Longest = 5;

    /// Waits until the animation has played this share of the state.
    public static LayoutWait For(Animator animator, string state, float share = 0) => new(
        () => !animator.Alive() || !animator.Object.ActiveInTree || animator.Is(state) && animator.NormalizedTime >= share,
        $"'{animator.Object.Path}' never came to {state}");

    readonly double due = World.Current.Time + Longest;

    public bool Done
    {
        get
        {
            if (reached()) return true;
            if (World.Current.Time < due) return false;
            Log.Error(complaint);
            return true;
        }
    }
}
