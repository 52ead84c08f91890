namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// The place of the fielder who tags a runner at a stolen base.
public sealed class TaggerPlace : FigurePlace
{
    /// At the end of the next wait she returns to her usual place.
    public void ReturnTo(FielderPlace place)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            while (play.Share < Story.FieldersReturn) yield return null;
            Pose("DefensePosture");
            float height = place.Rect.Height * Depth.Growth(place.Post, place.Spot);
            while (play.Share < 1)
            {
                float share = play.Within(Story.FieldersReturn, 1);
                (Rect.Position, Rect.Scale) = (Vector2.Lerp(Spot, place.Spot, share), new(float.Lerp(1, height / Rect.Height, share)));
                yield return null;
            }
        }
    }
}
