namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// A place on the field for one figure, known by its name. What lies on it appears with her.
/// She may leave it to run or to catch a ball; whoever is shown next stands where she belongs.
public sealed class FigurePlace : Component
{
    const float LargeMark = 140; // the height of those who have a large one
    const float Breath = 0.014f, BreathPace = 2.4f, BreathSteps = 5, FewSteps = 12, Lead = 16, SlideLength = 0.2f, InPlace = 0.85f, GetsUp = 0.95f, WayOff = 0.6f;
    const float Round = 70, Ahead = 90;

    // Seconds between two swings, and how long a fielder stands in the same way: at least, and by chance.
    static readonly Vector2 Practice = new(1.5f, 3), Patience = new(0.8f, 3);

    static readonly string[] Stances = ["DefensePosture", "DefenseWithFist", "DefenseAtEase"];

    [Layout] readonly DressedFigure character = null!;
    [Layout] readonly Shape shadow = null!, mark = null!;
    [Layout] readonly Particles dust = null!;
    [Layout] readonly TacticEffect tacticEffect = null!;
    [Layout] readonly SceneObject hallOfFameEffect = null!;

    /// Where she comes to meet a ball, from where she stands.
    [Layout] readonly Vector2 toBall;

    /// Where the orders for the fielders send her, from where she usually stands.
    [Layout] readonly Vector2 infieldIn, doublePlayDepth, playDeep;

    /// To the base that is hers, from where she usually stands.
    [Layout] readonly Vector2 toBase;

    /// From how far beside it she comes to wait for her turn.
    [Layout] readonly float entrance;

    Vector2? home;
    Vector2 shift;
    Vector2 back; // to where she has come from
    float sizeThere = 1;
    Engine.Sequence? act;
    Beat? beat;
    (float From, float Length) motion;
    bool isAlly;

    /// The base that somebody who stands here has reached; 0 for a batter.
    [Layout] public int Base { get; private set; }

    /// Where she usually stands with her feet.
    public Vector2 Post => (home ??= Rect.Position) + new Vector2(Aside, 0);

    /// Where she waits for a throw.
    public Vector2 Bag => Post + toBase * new Vector2(1, -1);

    /// Where she stands now.
    public Vector2 Spot => Post + shift;

    /// For a catcher who makes room.
    public float Aside
    {
        get;
        set
        {
            field = value;
            Rect.Position = Spot;
        }
    }

    public bool IsEntering { get; private set; }
    public Vector2 CloseSpot => Spot + toBall * new Vector2(1, -1) + Drift;

    /// How far from there this ball comes down.
    public Vector2 Drift { get; set; }

    /// This ball drives her back there.
    public bool IsBackToWall => Drift.Y > 0;

    public float CloseScale => ScaleAt(CloseSpot) * CloseUp;

    /// How much larger she comes out there, while the eye is near her.
    public float CloseUp { get; set; } = 1;

    /// Less than 1 while she would stand before somebody.
    public float Alpha { set => Get<Group>()!.Alpha = value; }

    public Member? Member { get; private set; }
    public TacticEffect TacticEffect => tacticEffect;

    protected override void OnCreated()
    {
        (shadow.Rect.Size, mark.Rect.Size) = (Rect.Size * new Vector2(0.55f, 0.08f), Rect.Size * new Vector2(0.74f, 0.12f));
        tacticEffect.Rect.Scale = new(Math.Clamp(Rect.Height / LargeMark, 0.6f, 1));
        shadow.Rect.Position = mark.Rect.Position = new(0, Rect.Height * Rect.Pivot.Y);
    }

    public void Set(Member member, string motionName, bool isAlly)
    {
        Stop();
        if (Member?.id != member.id) shift = default;       // the order was for somebody else
        (Member, this.isAlly, CloseUp) = (member, isAlly, 1);
        Come(Spot, 0);
        mark.Fill = isAlly ? Theme.Colour("team.ownSoft/55") : RivalColour.Of(Theme.Colour("team.opponentSoft/55"));
        hallOfFameEffect.Active = member.PlayerCharacter?.IsHallOfFame == true;
        Pose(motionName);
        if (motionName == Stances[0]) act = Run(Rest());
    }

    void Stop()
    {
        act?.Stop();
        IsEntering = false;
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

    /// Where somebody has to look who stands there and watches this.
    public static int Gaze(Vector2 from, Vector2 watched) => MathF.Abs(watched.X - from.X) < Ahead ? 0 : MathF.Sign(watched.X - from.X);

    void Pose(string motionName)
    {
        if (Member?.PlayerCharacter is not { } player) return;
        (character.Motion, character.Gaze) = (FigureMotion.Of(motionName, player), Gaze(Rect.Position, Context.Displays.Figures?.Watched ?? Depth.Plate));
        motion = (character.Motion.From, character.Motion.Length);
        dust.Object.Active = character.Motion.IsOnGround;
        beat = motion.Length > 0 ? new() : null;
        character.Share = Share;
        character.SetPlayer(player, isAlly);
    }

    float? Share => beat is { } now ? float.Lerp(motion.From, 1, now.Within(0, motion.Length)) : null;

    protected override void OnFrame()
    {
        if (beat != null) character.Share = Share;
        // Nobody breathes with her neighbour; but they move in the same frames, so that most frames have nothing to draw.
        character.Rect.Scale = new(1, 1 + Breath * MathF.Sin((int)(World.Time * BreathSteps) * BreathPace / BreathSteps + Spot.X));
    }

    // Not before her. The steps of this frame may have made her somebody whom workers are still drawing.
    protected override void OnLateFrame() => shadow.Object.Active = mark.Object.Active = character.IsSeen;

    /// Goes to meet the ball while it is on its way, and does this when it is there.
    /// <param name="throwsTo">Where she throws it on, if she does.</param>
    /// <param name="chasesTo">It gets past her, and there she has it.</param>
    /// <param name="first">What she does before she goes.</param>
    public void MeetBall(Vector2 spot, float arrives, string motionName, Action arrived, Vector2? throwsTo = null, Vector2? chasesTo = null, string? first = null)
    {
        Stop();
        act = Run(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            float leaves = Math.Max(Story.FieldersReturn, arrives), closeUp = CloseUp;
            bool runs = Vector2.Distance(spot, Spot) > FewSteps, returns = false;
            while (play.Share < Story.FieldersTurn) yield return null;
            if (first != null) Pose(first);
            while (play.Share < arrives / 3) yield return null;
            if (runs) Pose(FieldersRun(spot - Spot));
            while (play.Share < arrives)
            {
                Come(spot, play.Within(arrives / 3, arrives));
                yield return null;
            }
            Pose(motionName);
            arrived();
            if (chasesTo is { } rest)
            {
                while (play.Share < Story.Chases) yield return null;
                Pose(rest.X < spot.X ? "DefenseChasesLeft" : "DefenseChasesRight");
                for (var last = spot; play.Share < Story.IsThrownIn;)
                {
                    spot = Vector2.Lerp(last, rest, play.Within(Story.Chases, Story.IsThrownIn));
                    Come(spot, 1);
                    yield return null;
                }
            }
            while (play.Share < 1)
            {
                if (throwsTo is { } receiver && play.Share >= Math.Max(arrives, Story.BallIsThrown))
                {
                    Pose(receiver.X < spot.X ? "DefenseThrowLeft" : "DefenseThrowRight");
                    throwsTo = null;
                }
                if (runs && !returns && play.Share >= leaves)
                {
                    Pose(FieldersRun(Spot - spot));
                    returns = true;
                }
                CloseUp = float.Lerp(closeUp, 1, play.Within(Story.BallIsThrown, Story.FieldersReturn));
                Come(spot, 1 - play.Within(leaves, 1));
                yield return null;
            }
        }
    }

    static string FieldersRun(Vector2 way) => way.X < 0 ? "DefenseRunLeft" : "DefenseRunRight";

    /// Goes where an order for the fielders wants her while the next wait lasts. Without one it is where she usually stands.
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
        if (Sequence.SpeedXTimeUnit > 0) act = Run(Steps());
        else Come(Spot, 0);
        return true;

        IEnumerator Steps()
        {
            Pose(FieldersRun(Spot - last));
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

    /// Bends her knees while the ball is on its way to the plate.
    /// <param name="from">As a share of the wait that follows.</param>
    public void GetReady(float from)
    {
        Stop();
        act = Run(Steps());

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

    /// Her bat is on its way when the pitch arrives.
    public void BeginSwing()
    {
        Stop();
        act = Run(Steps());

        IEnumerator Steps()
        {
            for (var pitch = new Beat(); pitch.Share < Story.BatterSwings;) yield return null;
            Pose("BatterBeginsSwing");
        }
    }

    /// A few steps more towards the next base while the pitcher throws.
    public void TakeLead(Vector2 next)
    {
        Stop();
        act = Run(Steps());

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

    /// At the end of the wait after the next she goes back to where she belongs; somebody else stands there for her from then on.
    public void ReturnTo(FigurePlace place)
    {
        act = Run(Steps());

        IEnumerator Steps()
        {
            var play = new Beat(later: 1);
            while (play.Share < Story.FieldersReturn) yield return null;
            Pose("DefensePosture");
            while (play.Share < 1)
            {
                float share = play.Within(Story.FieldersReturn, 1);
                (Rect.Position, Rect.Scale) = (Vector2.Lerp(Spot, place.Spot, share), new(float.Lerp(1, place.Rect.Height * place.ScaleAt(place.Spot) / Rect.Height, share)));
                yield return null;
            }
        }
    }

    void Come(Vector2 spot, float share)
    {
        share = share * share * (3 - 2 * share);
        (Rect.Position, Rect.Scale) = (Vector2.Lerp(Spot, spot, share), new(float.Lerp(ScaleAt(Spot), ScaleAt(spot) * CloseUp, share)));
    }

    float ScaleAt(Vector2 spot) => Depth.Growth(Post, spot);

    /// Walks up to where she belongs from where she waits for her turn.
    public void Enter(FigurePlace deck, bool hasWaited)
    {
        (back, sizeThere, IsEntering) = ((hasWaited ? deck.Rect.Position : deck.Spot) - Spot, deck.Rect.Height / Rect.Height, true);
        act = Run(Steps());

        IEnumerator Steps()
        {
            yield return WalkIn();
            IsEntering = false;
            Pose("BatterPosture");
        }
    }

    /// Walks up with her bat and swings it now and then.
    public void Practise()
    {
        back = new(entrance, 0);
        string rests = entrance < 0 ? "BatterRestsLeft" : "BatterRestsRight";
        act = Run(Steps());

        IEnumerator Steps()
        {
            yield return WalkIn();
            while (true)
            {
                Pose(rests);
                yield return Wait.Seconds(Practice.X + Practice.Y * World.Random.NextSingle());
                Pose("BatterOnDeck");
                yield return Wait.Seconds(Practice.X);
                Pose("BatterPractises");
                yield return Wait.Seconds(1);
            }
        }
    }

    /// For a play of her side.
    public void Cheer(float from, string motionName)
    {
        Stop();
        act = Run(Steps());

        IEnumerator Steps()
        {
            for (var play = new Beat(); play.Share < from;) yield return null;
            Pose(motionName);
        }
    }

    /// After her slide, as tall as those who stand at a base.
    public void GetUp(string motionName, float height)
    {
        Stop();
        Rect.Scale = new(height / Rect.Height);
        Pose(motionName);
    }

    IEnumerator WalkIn()
    {
        Pose(back.X < 0 ? "BatterFromLeft" : "BatterFromRight");
        // The speed of her own at-bat is only chosen when she is on her way.
        for (float share = 0; share < 1 && Seconds() > 0; share += World.Delta / Seconds())
        {
            StepBack(1 - share);
            yield return null;
        }
        StepBack(0);

        static float Seconds() => new Sequence.Interval(Story.StepsIn).Threshold;
    }

    /// Struck out, she can't believe it for a moment. Then she goes back the way that she has come.
    public void WalkOff()
    {
        act = Run(Steps());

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

    /// Whoever leaves the box first turns towards the mound, or she would run through the catcher.
    static Vector2 RoundCatcher(float share) => new(0, Round * MathF.Sin(MathF.PI * MathF.Sqrt(share)));

    /// As tall as somebody is seen who has come so far between two places where she has these heights, also beside the straight way.
    void Shrink(float height, Vector2 from, float heightThere, Vector2 to, float share) =>
        Rect.Scale = new(float.Lerp(height * Depth.Growth(from, Rect.Position), heightThere * Depth.Growth(to, Rect.Position), share) / Rect.Height);

    void StepBack(float share)
    {
        Rect.Position = Spot + back * share + (back.X > 0 == Spot.X < Depth.Plate.X ? RoundCatcher(share) : default);
        Shrink(Rect.Height, Spot, sizeThere * Rect.Height, Spot + back, share);
    }

    /// Runs along these places.
    /// <param name="outAt">When she is out; the later, the nearer she comes to the last of them.</param>
    /// <param name="arrival">What she does when she is safe.</param>
    /// <param name="followers">How many come home behind her.</param>
    public void RunAlong(IReadOnlyList<FigurePlace> way, float? outAt, bool slides, string arrival, int followers)
    {
        Stop();
        act = Run(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            float length = way.Count - 1 + (outAt ?? 1), run = 0;
            for (string last = ""; run < length;)
            {
                yield return null;
                run = length * (outAt is { } end ? Story.RunUntil(play, Base == 0, end) : Story.Run(play, Base == 0, way.Count, followers));
                if (run <= 0) continue;
                int leg = Math.Min((int)run, way.Count - 1);
                var (from, to) = (leg == 0 ? this : way[leg - 1], way[leg]);
                bool isDown = slides && run > length - SlideLength;
                string motion = isDown ? to.Spot.X < from.Spot.X ? "RunnerSlideLeft" : "RunnerSlideRight" : RunningMotion(to.Spot - from.Spot);
                if (motion != last) Pose(motion);
                last = motion;
                Rect.Position = Vector2.Lerp(from.Spot, to.Spot, run - leg);
                if (from.Base == 0) Rect.Position += RoundCatcher(run);
                Shrink(from.Rect.Height, from.Spot, to.Rect.Height, to.Spot, run - leg);
            }
            while (slides && play.Share < GetsUp) yield return null;
            Pose(outAt != null ? "RunnerOut" : arrival);
        }
    }

    /// Comes out of the dugout while the ball flies, and claps for those who come home.
    public void Welcome()
    {
        act = Run(Steps());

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

    /// Runs a part of the way to the next base in the wait that follows.
    public void Steal(FigurePlace next, float from, float to)
    {
        Stop();
        Pose(RunningMotion(next.Spot - Spot));
        act = Run(Steps());

        IEnumerator Steps()
        {
            for (var wait = new Beat(); wait.Share < 1;)
            {
                Rect.Position = Vector2.Lerp(Spot, next.Spot, float.Lerp(from, to, wait.Share));
                yield return null;
            }
        }
    }

    static string RunningMotion(Vector2 way) => way.X < 0 ? "RunnerLeft" : way.Y > 0 ? "RunnerAway" : "RunnerRight";
}
