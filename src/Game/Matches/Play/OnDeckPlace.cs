namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;

/// Where the next batter waits for her turn.
public sealed class OnDeckPlace : FigurePlace
{
    // Seconds between two practice swings: the minimum, and the random part.
    static readonly Vector2 Pause = new(1.5f, 3);

    /// The distance from which she walks in.
    [Layout] readonly float entrance;

    /// Walks in with her bat and takes practice swings.
    public void Practice()
    {
        var (comes, rests) = entrance < 0 ? ("BatterFromLeft", "BatterRestsLeft") : ("BatterFromRight", "BatterRestsRight");
        Act(Steps());

        IEnumerator Steps()
        {
            Pose(comes);
            yield return WalkIn(share => Rect.Position = Spot + new Vector2(entrance * share, 0));
            while (true)
            {
                Pose(rests);
                yield return Wait.Seconds(Pause.X + Pause.Y * World.Random.NextSingle());
                Pose("BatterOnDeck");
                yield return Wait.Seconds(Pause.X);
                Pose("BatterPractices");
                yield return Wait.Seconds(1);
            }
        }
    }
}
