namespace Quorvin.Dirarorev;

/// Knows whether its object still moves, changes its colour or types a text.
public sealed class TweenMonitor : Component
{
    /// Also watches the fade of the whole screen.
    public bool isCommandFade;

    public bool IsTweening => Object.HasTweens()
        || Object.Get<ColorController>() is { IsRunning: true }
        || Object.Get<TextController>() is { IsTyping: true }
        || isCommandFade && DirarorevFadeManager.Instance is { IsFading: true };

    protected override void OnEnabled() => TweenManager.RegisterToManager(this);
    protected override void OnDisabled() => TweenManager.UnregisterToManager(this);

    /// Shows the end of everything at once.
    public void SkipTween()
    {
        Object.CompleteTweens();
        Object.Get<ColorController>()?.EndTween();
        Object.Get<TextController>()?.ShowAll();
        if (!isCommandFade) return;
        DirarorevFadeManager.Instance?.FinishFade();
        Object.Destroy();
    }
}
