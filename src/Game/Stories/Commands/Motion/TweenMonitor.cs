namespace Quorvin.Dirarorev;

/// Tells whether its object is moving, changing its color or typing a text.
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

    /// Completes all animations at once.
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
