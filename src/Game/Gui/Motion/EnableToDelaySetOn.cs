/*
 * Hides the target on each enabling and starts a coroutine that activates it after delayTime
 * seconds, so the wait begins anew each time.
 */
using System.Collections;

namespace Quorvin.GUI;

/// Shows another object some time after its own.
public sealed class EnableToDelaySetOn : Component
{
    [Layout] readonly SceneObject target = null!;
    [Layout] readonly float delayTime;

    protected override void OnEnabled()
    {
        target.Active = false;
        Run(ShowLater());
    }

    IEnumerator ShowLater()
    {
        yield return Wait.Seconds(delayTime);
        target.Active = true;
    }
}
