/*
 * Runs as a coroutine that shows its object, waits on the Animator's "Star" state, then hides the
 * object again.
 */
using System.Collections;

namespace Quorvin.Scene;

/// The letter dissolves into light.
public sealed class HallOfFameMaterialAnimation : Component
{
    const string StarAnimationStateName = "Star";

    public IEnumerator PlayAnimation()
    {
        Object.Active = true;
        yield return Get<Animator>()!.WaitFor(StarAnimationStateName, 1);
        Object.Active = false;
    }
}
