using System.Collections;
using System.Numerics;

namespace Quorvin.GUI;

/// Lets the text of the scroll view beside it pass by, again and again, when it is too long to be seen at once.
public sealed class TeamSkillSpecificationAutoScroll : Component
{
    const float WaitSecond = 1, RangeASecond = 0.6f;

    protected override void OnEnabled() => Run(Scroll(Get<ScrollView>()!));

    IEnumerator Scroll(ScrollView view)
    {
        while (true)
        {
            view.NormalizedPosition = Vector2.UnitY;
            yield return Wait.Seconds(WaitSecond);
            while (view.NormalizedPosition.Y > 0)
            {
                view.NormalizedPosition = new(0, Math.Max(0, view.NormalizedPosition.Y - RangeASecond * World.Delta));
                yield return null;
            }
            yield return Wait.Seconds(WaitSecond);
        }
    }
}
