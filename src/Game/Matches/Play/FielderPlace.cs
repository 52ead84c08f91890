namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Position = Quorvin.Model.Position;

/// A fielder's place. She leaves it for a ball, a throw or an order.
public sealed class FielderPlace : FigurePlace
{
    const float FewSteps = 12, InPlace = 0.85f;
    const float RunToCheerTime = 0.9f; // seconds at any speed

    // How long she keeps a pose: the minimum, and the random part.
    static readonly Vector2 Patience = new(0.8f, 3);

    static readonly string[] Stances = ["DefensePosture", "DefenseWithFist", "DefenseAtEase"];

    [Layout] public Position.Index Role { get; private set; }

    /// The way to the point where she meets a ball.
    [Layout] readonly Vector2 toBall;

    /// The ways to the places where orders send her.
    [Layout] readonly Vector2 infieldIn, doublePlayDepth, playDeep;

    /// Where she hugs the pitcher after a win, measured from the pitcher.
    [Layout] readonly Vector2 inJoy;

    Vector2 shift;

    public bool IsInfielder => Role is >= Position.Index.First and <= Position.Index.ShortStop;
    public bool IsOutfielder => Role >= Position.Index.Left;

    public override Vector2 Spot => Post + shift;

    public Vector2 CloseSpot => Spot + toBall * new Vector2(1, -1) + Drift;

    /// How far from the usual point this ball comes down.
    public Vector2 Drift { get; set; }

    /// The ball forces her back to the fence.
    public bool IsBackToWall => Drift.Y > 0;

    public float CloseScale => ScaleAt(CloseSpot) * CloseUp;

    /// The additional size of her figure in the outfield while the camera is close.
    public float CloseUp { get; set; } = 1;

    protected override float SizeFrom(float closeness) => CloseUp > 1 ? Math.Min(closeness * FieldEye.Steps[0], FieldEye.Sharpest) : closeness;

    public override void Set(Member member, string motionName, bool isAlly)
    {
        if (Member?.id != member.id) shift = default;       // the order was for another player
        CloseUp = 1;
        base.Set(member, motionName, isAlly);
        if (motionName == Stances[0]) Act(Rest());
    }

    /// Lets her move a little between pitches.
    IEnumerator Rest()
    {
        while (true)
        {
            yield return Wait.Seconds(Patience.X + Patience.Y * World.Random.NextSingle());
            Pose(Stances[World.Random.Next(Stances.Length)]);
        }
    }

    /// Runs to the ball, plays it and returns.
    public void MeetBall(FieldersPart part)
    {
        if (HasToRun(part)) Rehearse(ComingMotion(part.Spot - Spot));
        if (part.Awaits != null) Rehearse(part.Awaits);
        Rehearse(part.Motion);
        if (part.ChasesTo != null) Rehearse(ChasingMotion(part.End - part.Spot));
        foreach (var (_, motion) in ThrowOf(part)) Rehearse(motion);
        Act(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            yield return GoTo(part, play);
            Pose(part.Motion);
            part.Arrived?.Invoke();
            if (part.ChasesTo != null) yield return Chase(part, play);
            yield return GoBack(part, play);
        }
    }

    bool HasToRun(FieldersPart part) => Vector2.Distance(part.Spot, Spot) > FewSteps;

    /// Her motions, with the time at which each begins. If there is time, she takes aim before she throws.
    IEnumerable<(float At, string Motion)> ThrowOf(FieldersPart part)
    {
        if (part.ThrowsTo is not { } receiver) yield break;
        if (part is { ChasesTo: null, IsDive: false } && part.Arrives < Story.ThrowerSets) yield return (Story.ThrowerSets, SettingMotion(receiver - part.End));
        yield return (Math.Max(part.Arrives, Story.BallIsThrown), ThrowingMotion(receiver - part.End));
    }

    IEnumerator GoTo(FieldersPart part, Beat play)
    {
        float leaves = part.Arrives / 3, isThere = part.Awaits == null ? part.Arrives : part.Arrives - Story.AwaitsBall;
        while (play.Share < Story.FieldersTurn) yield return null;
        if (part.First != null) Pose(part.First);
        while (play.Share < leaves) yield return null;
        if (HasToRun(part)) Pose(ComingMotion(part.Spot - Spot));
        while (play.Share < isThere)
        {
            Come(part.Spot, play.Within(leaves, isThere));
            yield return null;
        }
        if (part.Awaits == null) yield break;
        Come(part.Spot, 1);
        Pose(part.Awaits);
        while (play.Share < part.Arrives) yield return null;
    }

    IEnumerator Chase(FieldersPart part, Beat play)
    {
        while (play.Share < Story.Chases) yield return null;
        Pose(ChasingMotion(part.End - part.Spot));
        float size = ScaleAt(part.Spot) * CloseUp;       // the camera follows her
        while (play.Share < Story.IsThrownIn)
        {
            var spot = Vector2.Lerp(part.Spot, part.End, play.Within(Story.Chases, Story.IsThrownIn));
            CloseUp = Math.Max(1, size / ScaleAt(spot));
            Come(spot, 1);
            yield return null;
        }
    }

    IEnumerator GoBack(FieldersPart part, Beat play)
    {
        float leaves = Math.Max(Story.FieldersReturn, part.Arrives), closeUp = CloseUp;
        var (thrown, isUsual) = part.ChasesTo == null ? (Story.BallIsThrown, Story.FieldersReturn) : (Story.IsThrownIn, 1);
        var next = new Queue<(float At, string Motion)>(ThrowOf(part));
        if (HasToRun(part)) next.Enqueue((leaves, RunningMotion(Spot - part.End)));
        while (play.Share < 1)
        {
            if (play.Share >= part.CheersAt)
            {
                Pose("DefenseFist");
                yield break;
            }
            while (next.TryPeek(out var step) && play.Share >= step.At) Pose(next.Dequeue().Motion);
            CloseUp = float.Lerp(closeUp, 1, play.Within(thrown, isUsual));
            Come(part.End, 1 - play.Within(leaves, 1));
            yield return null;
        }
    }

    // Only the catcher has to run away from the camera.
    string ComingMotion(Vector2 way) => Role == Position.Index.Catcher ? ChasingMotion(way) : RunningMotion(way);

    static string ChasingMotion(Vector2 way) => way.X < 0 ? "DefenseChasesLeft" : "DefenseChasesRight";

    // The catcher stands in front of the camera and throws away from it.
    string SettingMotion(Vector2 way) => Role == Position.Index.Catcher ? "CatcherThrowsOut" : way.X < 0 ? "DefenseSetsLeft" : "DefenseSetsRight";

    string ThrowingMotion(Vector2 way) => Role == Position.Index.Catcher ? "CatcherWatches" : way.X < 0 ? "DefenseThrowLeft" : "DefenseThrowRight";

    public static string RunningMotion(Vector2 way) => way.X < 0 ? "DefenseRunLeft" : "DefenseRunRight";

    /// Walks to the place for an order during the next wait, or to her usual place without one.
    /// <returns>Whether she has to move.</returns>
    public bool TakePlace(int? order)
    {
        var (last, next) = (Spot, new Vector2(1, -1) * order switch
        {
            TacticGroup.InfieldIn => infieldIn,
            TacticGroup.DoublePlayDepth => doublePlayDepth,
            TacticGroup.PlayDeep => playDeep,
            _ => default,
        });
        if (next == shift) return false;
        shift = next;
        Stop();
        if (Sequence.SpeedXTimeUnit > 0) Act(Steps());
        else Come(Spot, 0);
        return true;

        IEnumerator Steps()
        {
            Pose(RunningMotion(Spot - last));
            for (var way = new Beat(); way.Share < InPlace;)
            {
                Come(last, 1 - way.Within(0, InPlace));
                yield return null;
            }
            Come(Spot, 0);
            Pose("DefensePosture");
            yield return Rest();
        }
    }

    /// Runs to the pitcher, beside whom everybody has the same size.
    public void RunToCheer(FielderPlace pitcher)
    {
        var spot = pitcher.Spot + inJoy * new Vector2(1, -1);
        float size = pitcher.Rect.Height * pitcher.ScaleAt(spot) / Rect.Height / ScaleAt(spot);
        Act(Steps());

        IEnumerator Steps()
        {
            Pose(RunningMotion(spot - Spot));
            for (float share = 0; share < 1; share += World.Delta / RunToCheerTime)
            {
                CloseUp = float.Lerp(1, size, share);
                Come(spot, share);
                yield return null;
            }
            CloseUp = size;
            Come(spot, 1);
            Pose("DefenseCheer");
        }
    }

    /// Bends her knees while the pitch is on its way.
    /// <param name="from">As a share of the next wait.</param>
    public void GetReady(float from)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            var pitch = new Beat();
            Come(Spot, 0);
            Pose("DefensePosture");
            while (pitch.Share < from) yield return null;
            Pose("DefenseReady");
            while (pitch.Share < 1) yield return null;
            yield return null; // if she goes for the ball, she starts from there
            Pose("DefensePosture");
        }
    }

    void Come(Vector2 spot, float share)
    {
        share = share * share * (3 - 2 * share);
        (Rect.Position, Rect.Scale) = (Vector2.Lerp(Spot, spot, share), new(float.Lerp(ScaleAt(Spot), ScaleAt(spot) * CloseUp, share)));
    }

    float ScaleAt(Vector2 spot) => Depth.Growth(Post, spot);
}
