namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// A place beside the plate for a teammate who celebrates a home run.
public sealed class MatePlace : FigurePlace
{
    /// She comes out of the dugout while the ball flies, and claps.
    public void Welcome()
    {
        Act(Steps());

        IEnumerator Steps()
        {
            var way = new Vector2(Spot.X < Depth.Plate.X ? -Spot.X - Rect.Width : Screen.Width + Rect.Width - Spot.X, 0);
            Rect.Position = Spot + way;
            Pose(way.X < 0 ? "MateRunsRight" : "MateRunsLeft");
            for (var play = new Beat(); play.Share < Story.MatesAreThere;)
            {
                yield return null;
                Rect.Position = Spot + way * (1 - play.Within(Story.BallArrives, Story.MatesAreThere));
            }
            Pose("MateClaps");
        }
    }
}
