using R3;

namespace Quorvin.Scene;

/// Covers the title for a while, or until it is tapped.
public abstract class TitleOverlay : Component
{
    [Layout] readonly Button fullScreenButton = null!;
    [Layout] readonly float fadeTime = 0.5f;
    [Layout] readonly double fadeDelay = 3;

    Group group = null!;

    /// True from the moment at which it begins to fade.
    public bool IsFadeCompleted { get; private set; }

    protected override void OnCreated()
    {
        group = Get<Group>()!;
        fullScreenButton.OnOneClick(Fade);
    }

    public void Show() => Own(Observable.Timer(TimeSpan.FromSeconds(fadeDelay)).Subscribe(_ => Fade()));

    void Fade()
    {
        if (IsFadeCompleted) return;
        IsFadeCompleted = true;
        group.FadeTo(0, fadeTime).Then(() => Object.Active = false);
    }
}
