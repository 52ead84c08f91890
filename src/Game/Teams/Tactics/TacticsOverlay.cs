using System.Numerics;

namespace Quorvin.Scene.TacticsTree;

/// A panel that slides in from the right, above the board.
public abstract class TacticsOverlay : Component
{
    Vector2 openLocalPosition, closeLocalPosition;
    Tween? currentAnimationTween;

    [Layout] readonly Button closeButton = null!;

    /// Its position in the layout is the open one.
    [Layout] readonly Rect contentTransform = null!;
    [Layout] readonly float way = 440, openDuration = 0.2f, closeDuration = 0.15f;

    /// The panel is completely open.
    public bool IsShown { get; private set; }

    protected override void OnCreated()
    {
        openLocalPosition = contentTransform.Position;
        closeLocalPosition = openLocalPosition + new Vector2(way, 0);
        closeButton.OnOneClick(Hide);
        HideImmediately();
    }

    public void Hide() => SlideOut();

    public void HideImmediately()
    {
        currentAnimationTween?.Kill();
        contentTransform.Position = closeLocalPosition;
        contentTransform.Object.Active = IsShown = false;
    }

    /// Reverses the direction if the panel is closing.
    public void SlideIn()
    {
        if (IsShown && currentAnimationTween is not { Done: false }) return;
        contentTransform.Object.Active = true;
        Slide(openLocalPosition, openDuration).Then(() => IsShown = true);
    }

    public void SlideOut()
    {
        if (contentTransform.Object.Active) Slide(closeLocalPosition, closeDuration).Then(() => contentTransform.Object.Active = IsShown = false);
    }

    Tween Slide(Vector2 place, float seconds)
    {
        currentAnimationTween?.Kill();
        return currentAnimationTween = contentTransform.MoveTo(place, seconds);
    }
}
