using System.Collections;

namespace Quorvin.TownMap;

/// A panel that slides in with a question. Only the latest question is answered, and only once.
public abstract class SidePanel<TAnswer> : Component
{
    Action<TAnswer?>? answered;

    Animator Animator => field ??= Get<Animator>()!;

    /// The player can answer now.
    public bool Asks => answered != null;

    protected void Ask(Action<TAnswer?> then)
    {
        answered = then;
        // Active from the start of its animation.
        Object.Active = false;
        Object.Active = true;
    }

    /// Hides the panel at once, without an answer.
    public void Hide()
    {
        answered = null;
        Object.Active = false;
    }

    public void Cancel() => Answer(default);

    protected void Answer(TAnswer? answer)
    {
        if (answered is not { } then) return;
        answered = null;
        Run(Leave(() => then(answer)));
    }

    IEnumerator Leave(Action then)
    {
        Animator.SetTrigger("Close");
        yield return Animator.WaitFor("Closed");
        if (Asks) yield break;
        Object.Active = false;
        then();
    }
}
