namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// A batter's box. She walks up to it, and runs or goes back from there.
public sealed class BatterPlace : RunnerPlace
{
    const float WayOff = 0.6f;

    Vector2 back; // the direction she came from
    float sizeThere = 1;

    public bool IsEntering { get; private set; }

    /// Walks to the plate from the on-deck place.
    public void Enter(OnDeckPlace deck, bool hasWaited)
    {
        (back, sizeThere) = ((hasWaited ? deck.Rect.Position : deck.Spot) - Spot, deck.Rect.Height / Rect.Height);
        Act(Steps());

        IEnumerator Steps()
        {
            IsEntering = true;
            try
            {
                Pose(back.X < 0 ? "BatterFromLeft" : "BatterFromRight");
                yield return WalkIn(StepBack);
            }
            finally { IsEntering = false; }
            Pose("BatterPosture");
        }
    }

    /// The bat moves before the pitch arrives.
    public void BeginSwing()
    {
        Act(Steps());

        IEnumerator Steps()
        {
            for (var pitch = new Beat(); pitch.Share < Story.BatterSwings;) yield return null;
            Pose("BatterBeginsSwing");
        }
    }

    /// After a strikeout she stands in disbelief for a moment, then goes back the way she came.
    public void WalkOff()
    {
        Act(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            while (play.Share < Story.BatterHasMissed) yield return null;
            Pose("RunnerOut");
            while (play.Share < Story.BatterLeaves) yield return null;
            Pose(back.X < 0 ? "BatterBackLeft" : "BatterBackRight");
            while (play.Share < 1)
            {
                StepBack(WayOff * play.Within(Story.BatterLeaves, 1));
                yield return null;
            }
        }
    }

    void StepBack(float share)
    {
        Rect.Position = Spot + back * share;
        Shrink(Rect.Height, Spot, sizeThere * Rect.Height, Spot + back, share);
    }
}
