/*
 * Slides between the position the panel had at creation and one that is closedOffset lower, and
 * turns the arrow along with it.
 */
using System.Numerics;

namespace Quorvin.Scene.OrderFormation.UI;

/// A panel that can be lowered until only its edge is visible.
public sealed class Drawer : Component
{
    const float SlideTime = 0.2f;

    Vector2 place;
    Tween? sliding;

    [Layout] readonly Button showButton = null!;
    [Layout] readonly Rect arrow = null!;
    [Layout] readonly float closedOffset;

    public bool Opened { get; private set; } = true;

    protected override void OnCreated()
    {
        place = Rect.Position;
        showButton.OnOneClick(() => Slide(!Opened));
    }

    public void SlideIn() => Slide(true);

    void Slide(bool open)
    {
        if (Opened == open) return;
        // Set when the slide begins, so a tap during the movement reverses it.
        Opened = open;
        // Two tweens would pull at the same position. The new target is computed from place, so an
        // interrupted slide doesn't shift the end points.
        sliding?.Kill();
        sliding = Rect.MoveTo(open ? place : place - new Vector2(0, closedOffset), SlideTime);
        arrow.RotateTo(open ? 0 : 180, SlideTime);
    }
}
