/*
 * Waits until the animator is in a state and far enough through it, or is gone.
 */
namespace Quorvin.Engine;

sealed class StateWait(Animator animator, string state, float normalizedTime) : IWait
{
    const float LongWait = 10;

    readonly double start = World.Current.Time;
    bool reported;

    bool Reached => animator.Is(state) && animator.NormalizedTime >= normalizedTime;

    public bool Done
    {
        get
        {
            if (!animator.Alive() || Reached) return true;
            double waited = World.Current.Time - start;
            // Play enters an empty clip of this name, 0.3 s long. The wait then ends at once for a
            // normalizedTime of 0, but 0.5 takes another 0.15 s at normal speed.
            if (waited >= Clip.UsualLength && !animator.Is(state) && animator.Controller?.Find(state) == null) animator.Play(state);
            if (waited > LongWait && !reported)
            {
                reported = true;
                Log.Warning($"'{animator.Object.Path}' has waited {LongWait} s for the state '{state}' and is in '{animator.State}'");
            }
            return Reached;
        }
    }
}
