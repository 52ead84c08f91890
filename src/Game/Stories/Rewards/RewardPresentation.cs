using System.Collections;

namespace Quorvin.Dirarorev;

/// One of the displays for the rewards of a training run. The first tap skips the animation, a later one leads on.
public abstract class RewardPresentation : Component
{
    const float CompletedDelay = 0.6f;

    public enum State { Playing, BeforeNext, ReadyToNext, End }

    Engine.Sequence? playing;
    Action? onFinish;

    public State Stage { get; private set; } = State.End;

    protected void Begin(Action onFinishDelegate)
    {
        (Stage, onFinish) = (State.Playing, onFinishDelegate);
        Object.Active = true;
        playing = Run(PlayToEnd());
    }

    IEnumerator PlayToEnd()
    {
        yield return Play();
        yield return Rest();
    }

    /// Shows all rewards step by step.
    protected abstract IEnumerator Play();

    protected abstract void ShowLastScreen();

    public void Press()
    {
        if (Stage == State.ReadyToNext)
        {
            Stage = State.End;
            HideAll();
            onFinish?.Invoke();
        }
        if (Stage != State.Playing) return;
        playing?.Stop();
        ShowLastScreen();
        playing = Run(Rest());
    }

    IEnumerator Rest()
    {
        Stage = State.BeforeNext;
        yield return Wait.Seconds(CompletedDelay);
        Stage = State.ReadyToNext;
    }

    public void HideAll() => Object.Active = false;
}
