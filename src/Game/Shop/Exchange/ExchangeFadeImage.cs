/*
 * Puts the old picture in front of the new one and fades it out.
 */
namespace Quorvin.GUI;

/// Fades from one picture to the next.
public sealed class ExchangeFadeImage : Component
{
    [Layout] readonly Image front = null!, back = null!;
    [Layout] readonly float fadeTime = 0.4f;

    public void SetSprite(Picture? target)
    {
        // Must be read before the swap: without an earlier picture, the front stays hidden.
        bool first = back.Picture == null;
        (front.Picture, back.Picture) = (back.Picture, target);
        front.Object.Active = !first;
        var group = front.Object.GetOrAdd<Group>();
        group.Alpha = 1;
        group.FadeTo(0, fadeTime);
    }
}
