/*
 * Puts its object at positionStart on creation and at once lets it jump to positionEnd. Execute
 * doesn't return to the start, so a repeated call begins wherever the object is.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Lets its object jump to where it belongs.
public sealed class YouthRankupAnimation : Component
{
    [Layout] readonly Vector2 positionStart, positionEnd;
    [Layout] readonly float power, duration;
    [Layout] readonly int numberJumps;

    protected override void OnCreated()
    {
        Rect.Position = positionStart;
        Execute();
    }

    public void Execute() => Rect.JumpTo(positionEnd, power, numberJumps, duration).Ease(Ease.InOutQuad);
}
