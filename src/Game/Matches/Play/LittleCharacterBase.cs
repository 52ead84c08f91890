namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// A place on the field for one figure, known by its name. What lies on it appears with her.
/// She may leave it to run or to catch a ball; whoever is shown next stands where she belongs.
public sealed class LittleCharacterBase : Component
{
    const int LastBase = 3;
    const float LargeMark = 140; // the height of those who have a large one

    [Layout] readonly SDCharaMotion character = null!;
    [Layout] readonly Shape shadow = null!, mark = null!;
    [Layout] readonly TacticEffect tacticEffect = null!;
    [Layout] readonly SceneObject hallOfFameEffect = null!;

    /// Where she comes to meet a ball, from where she stands.
    [Layout] readonly Vector2 toBall;

    /// From where she walks up to it.
    [Layout] readonly float entrance;

    Vector2? home;
    Engine.Sequence? act;
    Beat? beat;
    float length;
    bool isAlly;

    /// The base that somebody who stands here has reached; 0 for a batter.
    [Layout] public int Base { get; private set; }

    /// Where she stands with her feet.
    public Vector2 Spot => (home ??= Rect.Position) + new Vector2(Aside, 0);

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
    public string EnteringMotion => entrance < 0 ? "BatterFromLeft" : "BatterFromRight";
    public string LeavingMotion => entrance < 0 ? "BatterBackLeft" : "BatterBackRight";
    public Vector2 CloseSpot => Spot + toBall * new Vector2(1, -1);
    public float CloseScale => Depth.Growth(Spot, CloseSpot);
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
        (Rect.Position, Rect.Scale, Member, this.isAlly) = (Spot, Vector2.One, member, isAlly);
        mark.Fill = Theme.Colour(isAlly ? "team.ownSoft/55" : "team.opponentSoft/55");
        hallOfFameEffect.Active = member.PlayerCharacter?.IsHallOfFame == true;
        Pose(motionName);
    }

    void Stop()
    {
        act?.Stop();
        IsEntering = false;
    }

    void Pose(string motionName)
    {
        if (Member?.PlayerCharacter is not { } player) return;
        character.Motion = FigureMotion.Of(motionName);
        length = character.Motion.Length;
        beat = length > 0 ? new() : null;
        character.Share = beat?.Within(0, length);
        character.SetPlayer(player, isAlly);
    }

    protected override void OnFrame()
    {
        if (beat != null) character.Share = beat.Within(0, length);
        shadow.Object.Active = mark.Object.Active = character.IsSeen; // not before her
    }

    /// Goes to meet the ball while it is on its way, and does this when it is there.
    /// <param name="throwsTo">Where she throws it on, if she does.</param>
    public void MeetBall(Vector2 spot, float arrives, string motionName, Action arrived, Vector2? throwsTo = null)
    {
        Stop();
        act = Run(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            while (play.Share < arrives)
            {
                Come(spot, play.Within(arrives / 2, arrives));
                yield return null;
            }
            Pose(motionName);
            arrived();
            while (play.Share < 1)
            {
                if (throwsTo is { } receiver && play.Share >= Math.Max(arrives, Story.BallIsThrown))
                {
                    Pose(receiver.X < spot.X ? "DefenseThrowLeft" : "DefenseThrowRight");
                    throwsTo = null;
                }
                Come(spot, 1 - play.Within(Story.FieldersReturn, 1));
                yield return null;
            }
        }
    }

    /// At the end of the wait after the next she goes back to where she belongs; somebody else stands there for her from then on.
    public void ReturnTo(LittleCharacterBase place)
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
                (Rect.Position, Rect.Scale) = (Vector2.Lerp(Spot, place.Spot, share), new(float.Lerp(1, place.Rect.Height / Rect.Height, share)));
                yield return null;
            }
        }
    }

    void Come(Vector2 spot, float share)
    {
        share = share * share * (3 - 2 * share);
        (Rect.Position, Rect.Scale) = (Vector2.Lerp(Spot, spot, share), new(float.Lerp(1, CloseScale, share)));
    }

    /// Walks up to where she belongs.
    public void Enter()
    {
        Pose(EnteringMotion);
        IsEntering = true;
        act = Run(Steps());

        IEnumerator Steps()
        {
            float seconds = new Sequence.Interval(Story.StepsIn).Threshold;
            for (float time = 0; time < seconds; time += World.Delta)
            {
                Rect.Position = Spot + new Vector2(entrance * (1 - time / seconds), 0);
                yield return null;
            }
            (Rect.Position, IsEntering) = (Spot, false);
            Pose("BatterPosture");
        }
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
            Pose(LeavingMotion);
            while (play.Share < 1)
            {
                Rect.Position = Spot + new Vector2(entrance * play.Within(Story.BatterLeaves, 1), 0);
                yield return null;
            }
        }
    }

    /// Runs along these places.
    /// <param name="outAt">When she is out; the later, the nearer she comes to the last of them.</param>
    public void RunAlong(IReadOnlyList<LittleCharacterBase> way, float? outAt)
    {
        Stop();
        act = Run(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            float length = way.Count - 1 + (outAt ?? 1), run = 0;
            for (int last = -1; run < length;)
            {
                yield return null;
                run = length * (outAt is { } end ? Story.RunUntil(play, end) : Story.Run(play, way.Count));
                if (run <= 0) continue;
                int leg = Math.Min((int)run, way.Count - 1);
                var (from, to) = (leg == 0 ? this : way[leg - 1], way[leg]);
                if (leg != last) Pose(RunningMotion(to.Spot - from.Spot));
                last = leg;
                Rect.Position = Vector2.Lerp(from.Spot, to.Spot, run - leg);
                Rect.Scale = new(float.Lerp(from.Rect.Height, to.Rect.Height, run - leg) / Rect.Height);
            }
            Pose(outAt != null ? "RunnerOut" : way[^1].Base > LastBase ? "RunnerReturn0" : "RunnerLeadFront");
        }
    }

    /// Runs a part of the way to the next base in the wait that follows.
    public void Steal(LittleCharacterBase next, float from, float to)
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
