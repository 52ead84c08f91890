using System.Collections;

namespace Quorvin.GUI;

/// A part of the loading screen with a closing animation.
public class LoadingScreenCurtain : LoadingScreenPart
{
    protected override IEnumerator Close()
    {
        var animator = Get<Animator>()!;
        animator.SetTrigger("Close");
        yield return animator.WaitFor("Closed");
        Object.Active = false;
    }
}
