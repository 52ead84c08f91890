using System.Numerics;

namespace Quorvin.GUI;

/// Moves its object to a place on the screen as soon as it appears.
public sealed class StarMoveToHeaderAnimation : Component
{
    const float Duration = 0.5f;

    [Layout] readonly float delay;
    [Layout] readonly int loops = 1;

    public Vector2 moveTo { get; set; }

    protected override void OnStarted()
    {
        var start = Rect.ScreenPosition;
        After(delay, () => Tweens.Number(0, 1, Duration, way => Rect.ScreenPosition = Vector2.Lerp(start, moveTo, way), this).Ease(Ease.OutQuad).Loop(loops));
    }
}
