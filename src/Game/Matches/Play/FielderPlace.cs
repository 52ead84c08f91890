namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Position = Quorvin.Model.Position;

/// Where a fielder stands. She leaves it for a ball, a throw or an order.
public sealed class FielderPlace : FigurePlace
{
    const float FewSteps = 12, InPlace = 0.85f;
    const float RunToCheerTime = 0.9f; // seconds, at any speed

    // How long she stands in the same way: at least, and by chance.
    static readonly Vector2 Patience = new(0.8f, 3);

    static readonly string[] Stances = ["DefensePosture", "DefenseWithFist", "DefenseAtEase"];

    [Layout] public Position.Index Role { get; private set; }

    /// Where she comes to meet a ball, from where she stands.
    [Layout] readonly Vector2 toBall;

    /// Where orders send her, from where she usually stands.
    [Layout] readonly Vector2 infieldIn, doublePlayDepth, playDeep;

    /// Where she hugs the pitcher once it is won, from where that one stands.
    [Layout] readonly Vector2 inJoy;

    Vector2 shift;

    public bool IsInfielder => Role is >= Position.Index.First and <= Position.Index.ShortStop;
    public bool IsOutfielder => Role >= Position.Index.Left;

    public override Vector2 Spot => Post + shift;

    public Vector2 CloseSpot => Spot + toBall * new Vector2(1, -1) + Drift;

    public Vector2 InJoy => inJoy * new Vector2(1, -1);

    /// How far from there this ball comes down.
    public Vector2 Drift { get; set; }

    /// This ball drives her back there.
    public bool IsBackToWall => Drift.Y > 0;

    public float CloseScale => ScaleAt(CloseSpot) * CloseUp;

    /// How much larger she comes out there, while the eye is near her.
    public float CloseUp { get; set; } = 1;

    protected override float SizeFrom(float closeness) => CloseUp > 1 ? Math.Min(closeness * FieldEye.Steps[0], FieldEye.Sharpest) : closeness;

    public override void Set(Member member, string motionName, bool isAlly)
    {
        if (Member?.id != member.id) shift = default;       // the order was for somebody else
        CloseUp = 1;
        base.Set(member, motionName, isAlly);
        if (motionName == Stances[0]) Act(Rest());
    }

    /// Nobody stands like a post between two pitches.
    IEnumerator Rest()
    {
        while (true)
        {
            yield return Wait.Seconds(Patience.X + Patience.Y * World.Random.NextSingle());
            Pose(Stances[World.Random.Next(Stances.Length)]);
        }
    }

    /// Goes to meet the ball while it is on its way, and does this when it is there.
    /// <param name="throwsTo">Where she throws it on, if she does.</param>
    /// <param name="chasesTo">It gets past her, and there she has it.</param>
    /// <param name="first">What she does before she goes.</param>
    /// <param name="awaits">How she awaits the ball there. Else she comes just in time.</param>
    /// <param name="cheersAt">The half is over then, and she stays where she is.</param>
    public void MeetBall(Vector2 spot, float arrives, string motionName, Action? arrived = null, Vector2? throwsTo = null, Vector2? chasesTo = null,
        string? first = null, string? awaits = null, float? cheersAt = null)
    {
        var play = new Beat();
        bool runs = Vector2.Distance(spot, Spot) > FewSteps;
        if (runs) Rehearse(RunningMotion(spot - Spot));
        if (awaits != null) Rehearse(awaits);
        Rehearse(motionName);
        if (chasesTo is { } end) Rehearse(ChasingMotion(end - spot));
        bool sets = throwsTo != null && chasesTo == null && arrives < Story.ThrowerSets;
        if (throwsTo is { } thrownTo)
        {
            if (sets) Rehearse(SettingMotion(thrownTo - spot));
            Rehearse(ThrowingMotion(thrownTo - spot));
        }
        Act(Steps());

        IEnumerator Steps()
        {
            yield return GoThere();
            Pose(motionName);
            arrived?.Invoke();
            if (chasesTo is { } rest) yield return Chase(rest);
            yield return GoBack();
        }

        IEnumerator GoThere()
        {
            while (play.Share < Story.FieldersTurn) yield return null;
            if (first != null) Pose(first);
            while (play.Share < arrives / 3) yield return null;
            if (runs) Pose(RunningMotion(spot - Spot));
            float isThere = awaits == null ? arrives : arrives - Story.AwaitsBall;
            while (play.Share < isThere)
            {
                Come(spot, play.Within(arrives / 3, isThere));
                yield return null;
            }
            if (awaits == null) yield break;
            Come(spot, 1);
            Pose(awaits);
            while (play.Share < arrives) yield return null;
        }

        IEnumerator Chase(Vector2 rest)
        {
            while (play.Share < Story.Chases) yield return null;
            Pose(ChasingMotion(rest - spot));
            float size = ScaleAt(spot) * CloseUp;       // the eye goes along
            for (var last = spot; play.Share < Story.IsThrownIn;)
            {
                spot = Vector2.Lerp(last, rest, play.Within(Story.Chases, Story.IsThrownIn));
                CloseUp = Math.Max(1, size / ScaleAt(spot));
                Come(spot, 1);
                yield return null;
            }
        }

        IEnumerator GoBack()
        {
            float leaves = Math.Max(Story.FieldersReturn, arrives), closeUp = CloseUp;
            var (thrown, isUsual) = chasesTo == null ? (Story.BallIsThrown, Story.FieldersReturn) : (Story.IsThrownIn, 1);
            for (bool returns = false; play.Share < 1;)
            {
                if (play.Share >= cheersAt)
                {
                    Pose("DefenseFist");
                    yield break;
                }
                if (sets && play.Share >= Story.ThrowerSets)
                {
                    Pose(SettingMotion(throwsTo!.Value - spot));
                    sets = false;
                }
                if (throwsTo is { } receiver && play.Share >= Math.Max(arrives, Story.BallIsThrown))
                {
                    Pose(ThrowingMotion(receiver - spot));
                    throwsTo = null;
                }
                if (runs && !returns && play.Share >= leaves)
                {
                    Pose(RunningMotion(Spot - spot));
                    returns = true;
                }
                CloseUp = float.Lerp(closeUp, 1, play.Within(thrown, isUsual));
                Come(spot, 1 - play.Within(leaves, 1));
                yield return null;
            }
        }
    }

    static string ChasingMotion(Vector2 way) => way.X < 0 ? "DefenseChasesLeft" : "DefenseChasesRight";

    static string SettingMotion(Vector2 way) => way.X < 0 ? "DefenseSetsLeft" : "DefenseSetsRight";

    static string ThrowingMotion(Vector2 way) => way.X < 0 ? "DefenseThrowLeft" : "DefenseThrowRight";

    public static string RunningMotion(Vector2 way) => way.X < 0 ? "DefenseRunLeft" : "DefenseRunRight";

    /// Goes where an order wants her while the next wait lasts. Without one it is where she usually stands.
    /// <returns>Whether she has to go.</returns>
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

    public void RunToCheer(Vector2 spot)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            Pose(RunningMotion(spot - Spot));
            for (float share = 0; share < 1; share += World.Delta / RunToCheerTime)
            {
                Come(spot, share);
                yield return null;
            }
            Come(spot, 1);
            Pose("DefenseCheer");
        }
    }

    /// Bends her knees while the ball is on its way to the plate.
    /// <param name="from">As a share of the wait that follows.</param>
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
            yield return null; // whoever goes for the ball does it from there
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
