namespace Quorvin.Scene.MatchResult;

/// Hears from an animation that the school's new rank has been shown.
public sealed class YouthRankupEvent : Component
{
    Action? showDialogAction;

    public void SetActionOnFinish(Action action) => showDialogAction = action;

    public void OnFinish()
    {
        Object.Active = false;
        showDialogAction?.Invoke();
    }
}
