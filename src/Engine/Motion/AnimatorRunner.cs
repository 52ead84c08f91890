namespace Quorvin.Engine;

/// Moves all animations on, once a frame.
public sealed class AnimatorRunner
{
    readonly List<Animator> running = [];

    internal void Add(Animator animator)
    {
        if (!running.Contains(animator)) running.Add(animator);
    }

    internal void Step(float time)
    {
        int count = running.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var animator = running[i];
            if (!animator.Running) continue;
            running[kept++] = animator;
            try { animator.Step(time); }
            catch (Exception e) { World.Current.Report(e, animator.Object); }
        }
        running.RemoveRange(kept, count - kept);
    }
}
