/*
 * Listens from the start to the OmniButton's click if there is one, otherwise to the plain
 * Button's, so one tap never triggers two jumps.
 */
using System.Numerics;
using R3;

namespace Quorvin.GUI;

/// Lets the button beside it jump at each tap.
public sealed class ButtonTapAnimation : Component
{
    Tween? tweener;

    [Layout] readonly Vector2 scale = new(0.2f);
    [Layout] readonly float duration = 0.3f, elasticity = 1;
    [Layout] readonly int vibrato = 1;

    protected override void OnStarted()
    {
        if (Get<OmniButton>() is { } omniButton) omniButton.OnClickUp(DoPunchScale);
        else if (Get<Button>() is { } button) Own(button.Clicks.Subscribe(_ => DoPunchScale()));
    }

    public void DoPunchScale()
    {
        // Ends a jump still running, so that two tweens don't change the scale at once.
        tweener?.Complete();
        tweener = Rect.PunchScale(scale, duration, vibrato, elasticity);
    }
}
