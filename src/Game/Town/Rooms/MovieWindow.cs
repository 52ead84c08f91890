/*
 * Loops through numbered pictures as a slide show, using two images that trade roles after each
 * slide.
 */
using System.Collections;

namespace Quorvin.WanderingSpace;

/// The screen of the club's computer, which shows one picture after another.
public sealed class MovieWindow : Component
{
    const float ShowSeconds = 6, SlideSeconds = 0.5f;

    [Layout] readonly Image current = null!, next = null!;
    [Layout] readonly int pictures;

    /// <summary>
    /// Advanced before the wait, so enabling the component again starts from the upcoming picture.
    /// </summary>
    int index;

    protected override void OnEnabled() => Run(Play());

    IEnumerator Play()
    {
        while (true)
        {
            current.Picture = PictureAt(index);
            // With 3 pictures, index 2 wraps to 0; pictures must be above zero here.
            next.Picture = PictureAt(index = (index + 1) % pictures);
            (current.Rect.Position, next.Rect.Position) = (default, new(Rect.Width, 0));
            yield return Wait.Seconds(ShowSeconds);
            current.Rect.MoveTo(new(-Rect.Width, 0), SlideSeconds);
            yield return next.Rect.MoveTo(default, SlideSeconds);
        }
    }

    static Picture? PictureAt(int index) => Picture.Find($"ui/town/pc-{index + 1}");
}
