namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// A runner's place: beside a base, on the way to it, or at home.
public class RunnerPlace : FigurePlace
{
    const float Lead = 16, SlideLength = 0.2f, LastStep = 0.12f, GetsUp = 0.95f, Beaten = 0.86f, BeatenAtFirst = 0.7f,
        LeavesWithPitch = 0.45f, HeadStart = 0.26f;

    static readonly Vector2 OutsideLine = new(900, -498);

    /// The part of the way that she has run since the pitch.
    float ahead;

    /// The base that she has reached: 0 for a batter, 4 for a runner who has scored.
    [Layout] public int Base { get; private set; }

    /// Takes a few more steps towards the next base during the pitch.
    public void TakeLead(Vector2 next)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            var way = Vector2.Normalize(next - Spot) * Lead;
            for (var pitch = new Beat(); pitch.Share < 1;)
            {
                Rect.Position = Spot + way * MathF.Sin(MathF.PI * pitch.Share);
                yield return null;
            }
            Rect.Position = Spot;
        }
    }

    public override void Set(Member member, string motionName, bool isAlly)
    {
        ahead = 0;
        base.Set(member, motionName, isAlly);
    }

    /// Starts with the pitch, whatever happens to the ball.
    public void GoWithPitch(RunnerPlace next)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            var pitch = new Beat();
            while (pitch.Share < LeavesWithPitch) yield return null;
            Pose(RunningMotion(next.Spot - Spot));
            while (ahead < HeadStart)
            {
                ahead = HeadStart * pitch.Within(LeavesWithPitch, 1);
                Rect.Position = Vector2.Lerp(Spot, next.Spot, ahead);
                yield return null;
            }
        }
    }

    /// Returns to her base, because the ball was caught or not hit.
    public void ComeBack()
    {
        if (ahead > 0) Act(Steps());

        IEnumerator Steps()
        {
            var (play, far) = (new Beat(), Rect.Position);
            while (play.Share < Story.BallArrives) yield return null;
            Pose(RunningMotion(Spot - far));
            while (ahead > 0)
            {
                ahead = HeadStart * (1 - play.Within(Story.BallArrives, Story.ThrowArrives));
                Rect.Position = Vector2.Lerp(Spot, far, ahead / HeadStart);
                yield return null;
            }
            Pose(LeadMotion(Base));
        }
    }

    /// Runs a part of the way to the next base during the next wait.
    public void Steal(RunnerPlace next, float from, float to)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            Pose(RunningMotion(next.Spot - Spot));
            for (var wait = new Beat(); wait.Share < 1;)
            {
                Rect.Position = Vector2.Lerp(Spot, next.Spot, float.Lerp(from, to, wait.Share));
                yield return null;
            }
        }
    }

    /// After her slide she gets as tall as figures who stand at a base.
    public void GetUp(string motionName, float height)
    {
        Stop();
        Rect.Scale = new(height / Rect.Height);
        Pose(motionName);
    }

    /// Runs along these places.
    /// <param name="outAt">When she is out. The later this is, the closer she gets to the last place. If she is thrown out at
    /// first base, she runs past it.</param>
    /// <param name="arrival">Her motion when she is safe.</param>
    /// <param name="followers">How many runners score after her.</param>
    public void RunAlong(IReadOnlyList<RunnerPlace> way, float? outAt, bool slides, string arrival, int followers, bool isHit)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            bool isThrownOut = Base == 0 && outAt >= Story.ThrowArrives, strains = isThrownOut || isHit && Base == 0 && way.Count == 1;
            float length = isThrownOut ? 1 : way.Count - 1 + (outAt ?? 1) * (outAt != null && Base == 0 ? Beaten : 1), run = ahead;
            bool isSeenNearby = false;
            for (string last = ""; run < length;)
            {
                isSeenNearby = Context.Cameras?.ShowsField == false;
                yield return null;
                // otherwise she would cover the fielder with the ball
                if (isThrownOut)
                    run = BeatenAtFirst * Story.RunUntil(play, true, outAt!.Value) + (1 - BeatenAtFirst) * play.Within(outAt.Value, Story.IsPastFirst);
                else run = float.Lerp(ahead, length,
                    outAt is { } end ? Story.RunUntil(play, Base == 0, end) : Story.Run(play, Base == 0, way.Count, followers));
                if (run <= 0) continue;
                int leg = Math.Min((int)run, way.Count - 1);
                var (from, to) = (leg == 0 ? this : way[leg - 1], way[leg]);
                bool isDown = slides && run > length - SlideLength;
                string motion = strains && run > 1 - LastStep ? "RunnerReachesFirst"
                    : !isDown ? RunningMotion(to.Spot - from.Spot)
                    : to.Spot.X < from.Spot.X ? "RunnerSlideLeft" : "RunnerSlideRight";
                if (motion != last) Pose(motion);
                last = motion;
                Rect.Position = from.Base == 0 ? BesideLine(from.Spot, to.Spot, run) : Vector2.Lerp(from.Spot, to.Spot, run - leg);
                Shrink(from.Rect.Height, from.Spot, to.Rect.Height, to.Spot, run - leg);
            }
            while (slides && !isSeenNearby && play.Share < GetsUp) yield return null;       // in the close view she has already got up
            Pose(outAt != null ? "RunnerOut" : arrival);
        }
    }

    /// On a base, she faces the next one.
    public static string LeadMotion(int onBase) => onBase == 3 ? "RunnerLeadRight" : "RunnerLeadLeft";

    static string RunningMotion(Vector2 way) => way.X < 0 ? "RunnerLeft" : way.Y > 0 ? "RunnerAway" : "RunnerRight";

    /// Batters run just outside the line to first base.
    static Vector2 BesideLine(Vector2 box, Vector2 first, float share) =>
        Vector2.Lerp(Vector2.Lerp(box, OutsideLine, share), Vector2.Lerp(OutsideLine, first, share), share);

    /// Sets her size for a point between two places with these heights, even if she isn't on the direct line.
    protected void Shrink(float height, Vector2 from, float heightThere, Vector2 to, float share) =>
        Rect.Scale = new(float.Lerp(height * Depth.Growth(from, Rect.Position), heightThere * Depth.Growth(to, Rect.Position), share) / Rect.Height);
}
