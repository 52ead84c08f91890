namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;
using SkiaSharp;

/// A place on the field for one figure, with everything that belongs to her. She may leave it; the next figure starts at its
/// original position.
public class FigurePlace : Component
{
    const float LargeMark = 140; // the height of figures with a large mark
    const float BesideBall = 430, BeforeBall = 180; // within this distance of the ball, a figure is visible to the camera
    const float HurriesIn = 0.35f;
    const float Breath = 0.014f, BreathPace = 2.4f, BreathSteps = 5, Ahead = 90;

    [Layout] readonly DressedFigure character = null!;
    [Layout] readonly Shape shadow = null!, contact = null!, mark = null!;
    [Layout] readonly Particles dust = null!;
    [Layout] readonly TacticEffect tacticEffect = null!;
    [Layout] readonly SceneObject hallOfFameEffect = null!;

    Vector2? home;
    Engine.Sequence? act;
    Beat? beat;
    (float From, float Length) motion;

    /// The usual position of her feet.
    public Vector2 Post => (home ??= Rect.Position) + new Vector2(Aside, 0);

    /// Her current position, unless she is moving.
    public virtual Vector2 Spot => Post;

    /// The way from her usual position to her base.
    [Layout] readonly Vector2 toBase;

    /// Where a player waits for a throw to that base.
    public Vector2 Bag => Post + toBase * new Vector2(1, -1);

    /// How far the catcher moves aside to make room.
    public float Aside
    {
        get;
        set
        {
            field = value;
            Rect.Position = Spot;
        }
    }

    /// Hidden while she would cover another player.
    public bool IsAway { get => Get<Group>()!.Alpha == 0; set => Get<Group>()!.Alpha = value ? 0 : 1; }

    /// The outline of her head including headgear, with y upwards.
    public SKRect Head
    {
        get
        {
            var (feet, size) = (Rect.Position, Rect.Size * Rect.Scale);
            return new(feet.X - 0.27f * size.X, feet.Y + 0.4f * size.Y, feet.X + 0.27f * size.X, feet.Y + 0.8f * size.Y);
        }
    }

    public Member? Member { get; private set; }

    /// She belongs to the player's school.
    public bool IsAlly { get; private set; }

    /// False while workers are still drawing her.
    public bool IsSeen => character.IsSeen;

    public TacticEffect TacticEffect => tacticEffect;

    protected override void OnCreated()
    {
        (shadow.Rect.Size, contact.Rect.Size, mark.Rect.Size) =
            (Rect.Size * new Vector2(0.55f, 0.08f), Rect.Size * new Vector2(0.42f, 0.045f), Rect.Size * new Vector2(0.74f, 0.12f));
        tacticEffect.Rect.Scale = new(Math.Clamp(Rect.Height / LargeMark, 0.6f, 1));
        shadow.Rect.Position = contact.Rect.Position = mark.Rect.Position = new(0, Rect.Height * Rect.Pivot.Y);
    }

    public virtual void Set(Member member, string motionName, bool isAlly)
    {
        Stop();
        (Member, IsAlly) = (member, isAlly);
        (Rect.Position, Rect.Scale) = (Spot, new(Depth.Growth(Post, Spot)));
        mark.Fill = isAlly ? Theme.Color("team.ownSoft/40") : RivalColor.Of(Theme.Color("team.opponentSoft/40"));
        shadow.Rect.Scale = shadow.Rect.Scale with { X = FieldLight.LengthOfShadows };
        hallOfFameEffect.Active = member.PlayerCharacter?.IsHallOfFame == true;
        Pose(motionName);
    }

    /// Her actions from now on, until the next call.
    protected void Act(IEnumerator steps)
    {
        Stop();
        act = Run(steps);
    }

    protected void Stop() => act?.Stop();

    /// The direction in which a figure has to look.
    public static int Gaze(Vector2 from, Vector2 watched) => MathF.Abs(watched.X - from.X) < Ahead ? 0 : MathF.Sign(watched.X - from.X);

    protected void Pose(string motionName)
    {
        if (Member?.PlayerCharacter is not { } player) return;
        (character.Motion, character.Gaze) = (FigureMotion.Of(motionName, player), Gaze(Rect.Position, Context.Displays.Figures?.Watched ?? Depth.Plate));
        motion = (character.Motion.From, character.Motion.Length);
        dust.Object.Active = character.Motion.IsOnGround;
        beat = motion.Length > 0 ? new() : null;
        character.Share = Share;
        character.SetPlayer(player, IsAlly);
        ShowShadow();
        Rehearse(motionName);
    }

    protected void Rehearse(string motionName)
    {
        if (Context.Displays.Figures is { } figures) Rehearse(motionName, figures.Watched, figures.Closeness);
    }

    /// Has workers draw her next motion in the size that the camera will need, if it comes near her.
    /// <param name="watched">The position of the ball at that time.</param>
    /// <param name="isThrown">Whether the camera follows the ball, so that it comes near her wherever she is.</param>
    public void Rehearse(string motionName, Vector2 watched, float closeness, bool isThrown = false)
    {
        if (!World.Drawn || Member?.PlayerCharacter is not { } player) return;
        var toBall = watched - Spot;
        Draw(1);
        if (closeness > 1 && (isThrown || MathF.Abs(toBall.X) < BesideBall && toBall.Y < BeforeBall)) Draw(SizeFrom(closeness));

        void Draw(float size) =>
            DressedFigure.Prepare(player, IsAlly, FigureMotion.Of(motionName, player), Rect.Size * size * World.PixelScale, Gaze(Rect.Position, watched));
    }

    /// The size in which she is drawn at this zoom.
    protected virtual float SizeFrom(float closeness) => closeness;

    float? Share => beat is { } now ? float.Lerp(motion.From, 1, now.Within(0, motion.Length)) : null;

    protected override void OnFrame()
    {
        if (beat != null) character.Share = Share;
        // The figures don't breathe in unison. But they all move in the same frames, so that most frames have nothing to redraw.
        character.Rect.Scale = new(1, 1 + Breath * MathF.Sin((int)(World.Time * BreathSteps) * BreathPace / BreathSteps + Spot.X));
    }

    // The steps of this frame may have changed her into a figure that workers are still drawing.
    protected override void OnLateFrame() => ShowShadow();

    /// The shadow only appears together with her.
    void ShowShadow() => shadow.Object.Active = contact.Object.Active = mark.Object.Active = IsSeen;

    /// <param name="from">As a share of the next wait.</param>
    public void PoseLater(float from, string motionName)
    {
        Act(Steps());

        IEnumerator Steps()
        {
            for (var play = new Beat(); play.Share < from;) yield return null;
            Pose(motionName);
        }
    }

    /// <param name="stepBack">Moves her back by this distance.</param>
    protected IEnumerator WalkIn(Action<float> stepBack)
    {
        // Read in every frame, because the speed of her at-bat is only chosen while she walks.
        for (float share = 0; share < 1 && Seconds() > 0; share += World.Delta / Seconds())
        {
            stepBack(1 - share);
            yield return null;
        }
        stepBack(0);

        // when the match waits for the player, she hurries
        static float Seconds() => Speed.IsWaiting ? HurriesIn : new Sequence.Interval(Story.StepsIn).Threshold;
    }
}
