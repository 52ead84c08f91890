/*
 * Steps the animators that OnEnabled registers, and reports an exception with its object.
 */
namespace Quorvin.Engine;

/// Moves all animations on, once a frame.
public sealed class AnimatorRunner
{
    readonly List<Animator> running = [];

    internal void Add(Animator animator)
    {
        // An animator enabled again may still be listed; twice would double its speed.
        if (!running.Contains(animator)) running.Add(animator);
    }

    internal void Step(float time) => running.RunEach(time, static (animator, time) =>
    {
        if (!animator.Running) return false;
        try { animator.Step(time); }
        catch (Exception e) { World.Current.Report(e, animator.Object); }
        return true;
    });
}
